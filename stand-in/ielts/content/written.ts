/**
 * Holds the prompts for writing and speaking, with a model answer and a teacher's verdict beside
 * each. Both lists share one shape, so the code that builds sections and practices can treat them
 * alike. Question, example and comment are HTML strings. The model answer is sent only once work
 * has been handed in, and the comment and band only when that work counts as marked by a teacher.
 */
interface Task {
  question: string;
  /** A good answer. */
  example: string;
  /** What the teacher says of the pupil's, and the band. */
  comment: string;
  band: number;
}

/**
 * Draws the bars half a unit high for each book, standing on the line y = 170. For 2024, 260 books
 * give a height of 130, a top at y = 40 and the figure at y = 32; the fourth bar starts at x = 30
 * + 3 * 82 = 276 and ends at 326, inside the width of 360. A fifth would start at 358 and need a
 * wider viewBox. The aria-label and the example answer repeat the figures by hand, so change them
 * together.
 */
const chart = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 360 200" role="img" aria-label="Books lent: 2021 120, 2022 180, 2023 150, 2024 260" style="width:100%;max-width:420px" font-family="sans-serif" font-size="13">${[
  [2021, 120],
  [2022, 180],
  [2023, 150],
  [2024, 260],
]
  .map(
    ([year = 0, books = 0], index) =>
      `<rect x="${30 + index * 82}" y="${170 - books / 2}" width="50" height="${books / 2}" fill="#4963b0"/><text x="${55 + index * 82}" y="${162 - books / 2}" text-anchor="middle">${books}</text><text x="${55 + index * 82}" y="190" text-anchor="middle">${year}</text>`,
  )
  .join('')}</svg>`;

/** The two tasks of a writing section. */
export const writing: Task[] = [
  {
    question: `<p>The chart shows how many books a school library lent in four years.</p>${chart}<p><b>Summarise the information by selecting and reporting the main features.</b> Write at least 150 words.</p>`,
    example:
      '<p>The chart shows the number of books that a school library lent from 2021 to 2024. Overall, the figure more than doubled, although it fell once.</p><p>In 2021 the library lent 120 books. A year later there were 180, but in 2023 the number went down to 150. The last year brought the largest change: 260 books were lent.</p>',
    comment:
      '<p>A clear overview. <b>Next time</b> compare the years instead of listing them, and check the past tense.</p>',
    band: 6,
  },
  {
    question:
      '<p>Some pupils study better alone, others in a group.</p><p><b>Discuss both views and give your own opinion.</b> Write at least 250 words.</p>',
    example:
      '<p>Pupils learn in different ways. While some need a quiet room, others understand a subject only when they talk about it.</p><p>Studying alone lets pupils choose their own speed. A group, however, notices mistakes that one person would miss. In my opinion, pupils should first read alone and then explain to each other what they have read.</p>',
    comment: '<p>Good ideas and a real opinion. Give <b>one example</b> for each view.</p>',
    band: 5.5,
  },
];

/**
 * The empty comment and the band of 0 are there because Task requires both fields.
 */
export const speaking: Task[] = [
  {
    question:
      '<p><b>Describe a place near your home that you like.</b></p><p>You should say:</p><ul><li>where it is</li><li>what you do there</li><li>how often you go</li></ul><p>and explain why you like it.</p>',
    example:
      '<p>Not far from my house there is a small lake. I go there on Sunday mornings, when the air is still cool …</p>',
    comment: '',
    band: 0,
  },
  {
    question:
      '<p><b>Describe a person who taught you something.</b></p><p>Say who it was, what you learned, and how you use it today.</p>',
    example: '<p>My grandmother taught me to cook. She never measured anything …</p>',
    comment: '',
    band: 0,
  },
];
