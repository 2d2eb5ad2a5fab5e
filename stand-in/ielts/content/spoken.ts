/** What pupils talk about, alone with the microphone. "{storage}" is where our pictures lie. */

interface SpokenQuestion {
  /**
   * HTML, not plain text: the entries build it with p, cue and picture, and join two of these with
   * + where a question needs both words and an image. The pieces are block elements, so they need
   * no separator between them.
   */
  ask: string;
  /** For the answer. */
  seconds?: number;
  /** 0 a sound, 2 a YouTube video, 3 one of Vimeo with its hash */
  media?: { type: 0 | 2 | 3; code: string };
  /**
   * HTML of a sample answer, one paragraph for each text passed to p. It is required, so a
   * question can't be added without one, while seconds and media may be left out.
   */
  answer: string;
}

/**
 * Gives each text its own paragraph: p('a', 'b') becomes two paragraphs with nothing between them.
 * The texts go in as they are, without escaping, so a literal ampersand or angle bracket has to be
 * written as an entity here.
 */
const p = (...texts: string[]) => texts.map(text => `<p>${text}</p>`).join('');
/**
 * Builds a cue card: the first argument is the task in bold, and each further one becomes a list
 * item under "You should say:". A closing "and explain why …" is therefore passed as the last
 * point and stands inside the list. With no points at all, the list would still be written, but
 * empty.
 */
const cue = (task: string, ...points: string[]) =>
  `<p><b>${task}</b></p><p>You should say:</p><ul>${points.map(point => `<li>${point}</li>`).join('')}</ul>`;
/**
 * The braces around storage have no dollar sign before them, so they are not a template
 * expression: the placeholder stays in the string literally, while name and alt are filled in
 * here. Give the name without its ending, as .png is added: 'lake' becomes
 * {storage}/learning/lake.png. The alt text lands inside double quotes and must not contain one
 * itself.
 */
const picture = (name: string, alt: string) =>
  `<p><img src="{storage}/learning/${name}.png" alt="${alt}" width="480"></p>`;

/**
 * Three levels deep: a practice holds parts, and a part is simply an array of questions. Parts
 * carry no title or id, so their position alone tells them apart, and reordering them changes what
 * a pupil meets first. Each practice here has three: two short questions, then a single long one,
 * then two more. Only the long one sets seconds, 120 or, for the picture of the lake, 90. For
 * example, spokenPractices[0].parts[1][0] is the card about a friend, with 120 seconds and an
 * answer of four paragraphs.
 */
export const spokenPractices: { title: string; parts: SpokenQuestion[][] }[] = [
  {
    title: 'School life',
    parts: [
      [
        {
          ask: p('What do you like about your school?'),
          answer: p('I like the garden behind it, because we can read there at noon.'),
        },
        {
          ask: p('How do you get to school?') + picture('way-to-school', 'A road in the morning'),
          answer: p('I cycle with my sister. It takes ten minutes, or twenty when it rains.'),
        },
      ],
      [
        {
          ask: cue(
            'Describe a friend who helps you to learn.',
            'who this friend is',
            'how you met',
            'what you learn together',
            'and explain why you learn better with this friend.',
          ),
          seconds: 120,
          answer: p(
            'I’d like to talk about my friend Lan, who sits next to me in maths.',
            'We met two years ago, when our teacher asked her to show me how to draw a graph. She didn’t draw it for me. She asked me what I saw, and waited until I found the mistake myself.',
            'Now we meet every Thursday after school. I help her with English, and she helps me with geometry. We explain each exercise aloud, as if the other had never heard of it.',
            'I learn better with her because she is patient, and because I can’t explain what I haven’t understood. When I stop in the middle of a sentence, we both know what to read again.',
          ),
        },
      ],
      [
        {
          ask: p('Listen to the bell. How does a school day change when it rings?'),
          media: { type: 0, code: '{storage}/learning/bells.wav' },
          answer: p('For me it means a short rest. Some of my friends run outside at once.'),
        },
        {
          ask: p('Watch the lesson. What makes a good teacher?'),
          media: { type: 2, code: 'M7lc1UVf-VE' },
          answer: p('A good teacher listens first. Then the explanation fits the question.'),
        },
      ],
    ],
  },
  {
    title: 'Friends and family',
    parts: [
      [
        {
          ask: p('Who do you talk to when you have a problem?'),
          answer: p('Usually my grandmother. She never hurries, and she laughs a lot.'),
        },
        {
          ask: p('What do you do together at the weekend?'),
          answer: p('We cook on Saturday, and on Sunday we visit my uncle by the river.'),
        },
      ],
      [
        {
          ask: cue(
            'Describe a meal that your family likes.',
            'what it is',
            'who cooks it',
            'when you eat it',
            'and explain why it is special.',
          ),
          seconds: 120,
          answer: p(
            'It is sour fish soup, and my father cooks it on the first day of every month.',
          ),
        },
      ],
      [
        {
          ask: p('Is it better to have many friends or a few good ones?'),
          answer: p('A few good ones, I think: friendship takes time.'),
        },
        {
          ask: p('Watch the film. How do families stay in touch when they live far apart?'),
          media: { type: 3, code: '76979871/8272103f6e' },
          answer: p('Many call each other every evening, and they meet at Tết.'),
        },
      ],
    ],
  },
  {
    title: 'Free time',
    parts: [
      [
        {
          ask: p('What do you do after school?'),
          answer: p('I play badminton, unless there is homework for the next day.'),
        },
        {
          ask: p('Do you like reading?'),
          answer: p('Yes, above all stories in which somebody travels.'),
        },
      ],
      [
        {
          ask:
            cue('Describe this place.', 'what you see', 'what people could do there') +
            picture('lake', 'A lake between hills'),
          seconds: 90,
          answer: p('In the picture there are hills and a lake. One could swim there, or draw.'),
        },
      ],
      [
        {
          ask: p('Do children read less than before?'),
          answer: p('They read fewer books, but more messages.'),
        },
        {
          ask: p('Should schools teach hobbies?'),
          answer: p('They could offer them. A hobby that is marked isn’t one any more.'),
        },
      ],
    ],
  },
  {
    title: 'Food and health',
    parts: [
      [
        {
          ask: p('What did you have for breakfast today?'),
          answer: p('A bowl of phở with my brother, at the corner of our street.'),
        },
        {
          ask: p('How often do you do sports?'),
          answer: p('Three times a week. On the other days I walk home.'),
        },
      ],
      [
        {
          ask: cue('Describe a healthy habit.', 'what it is', 'how you began', 'what it changed'),
          seconds: 120,
          answer: p('I put my phone away at nine. Since then I have fallen asleep much sooner.'),
        },
      ],
      [
        {
          ask: p('Why do people eat fast food although they know better?'),
          answer: p('Because it is near, cheap and quick, and habits are strong.'),
        },
        {
          ask: p('What can a town do for the health of its people?'),
          answer: p('It can plant trees, and build paths on which one likes to walk.'),
        },
      ],
    ],
  },
];
