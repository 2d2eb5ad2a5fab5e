/** The quizzes of lecture courses: five questions of the chapter, or pictures and a passage to go by. */
import { ask } from '../practice/content/ask.ts';
import { type Step, stepsOf } from '../practice/questions.ts';
import { GEOMETRY_QUIZ } from './lessons.ts';

/**
 * A unit of a quiz: either a passage with all the steps that ask about it, or a single step by
 * itself.
 */
export interface Entry {
  /** What all its steps are about. */
  passage?: string;
  /**
   * Without a passage there must be one step at index 0, as the routes send just that one.
   */
  steps: Step[];
}

/**
 * Three lines make a question: its text, its options between bars, and the explanation. The right
 * answer stands first: 8 = 4a gives 2, and the root of 144 is 12.
 */
const single = ask`
  Bạn An vẽ parabol $y = ax^2$ đi qua điểm $M(2; 8)$. Hệ số $a$ bằng bao nhiêu?
  $2$ | $4$ | $\frac{1}{2}$ | $8$
  Thay toạ độ của $M$ vào: $8 = 4a$.
  Hình vẽ cho thấy hai quả đồi. Nếu quả đồi sau cao $\sqrt{144}$ mét thì nó cao bao nhiêu mét?
  $12$ | $14$ | $72$ | $144$
  $12^2 = 144$.
`;

/**
 * These can't be answered without the passage: 2.5 an hour gives 7.5 after three hours, and 20 :
 * 2.5 = 8 hours to fill the tank.
 */
const aboutPassage = ask`
  Sau $3$ giờ, bể có bao nhiêu mét khối nước?
  $7{,}5$ | $6$ | $5$ | $9$
  Mỗi giờ $2{,}5$ mét khối, ba giờ được $7{,}5$.
  Công thức nào cho lượng nước $V$ sau $t$ giờ?
  $V = 2{,}5t$ | $V = t + 2{,}5$ | $V = \frac{t}{2{,}5}$ | $V = 2{,}5 - t$
  Lượng nước tăng đều theo thời gian.
  Sau bao lâu thì bể đầy?
  $8$ giờ | $10$ giờ | $5$ giờ | $20$ giờ
  $20 : 2{,}5 = 8$.
`;

/**
 * An ordinary template string, so each TeX backslash is doubled; a single one would be read as an
 * escape.
 */
const PASSAGE = `<p><b>Bể nước của trường.</b> Một bể chứa $20$ mét khối đang cạn. Người ta mở vòi, mỗi giờ
có $2{,}5$ mét khối nước chảy vào:</p>$$V(t) = 2{,}5 \\cdot t \\quad (0 \\le t \\le 8)$$`;

/**
 * Gives the same stepIds at each call, which marking relies on, because answers are matched to
 * steps by that id.
 */
export function entriesOf(testId: string, origin: string): Entry[] {
  if (testId !== GEOMETRY_QUIZ) return stepsOf(testId).map(step => ({ steps: [step] }));
  const picture = `<p><img src="${origin}/storage/learning/hinh-ve.png" alt="Hình vẽ" width="240"></p>`;
  const [first, second] = single;
  // The second question alone speaks of a picture, so the image goes before its text. A missing
  // question stays undefined here and is dropped in the next step.
  const all = [first, second && { ...second, content: picture + second.content }, ...aboutPassage];
  const steps = all.flatMap((question, index) =>
    question ? [{ ...question, stepId: `${testId}.${index + 1}` }] : [],
  );
  // Two entries with one step each, then one with the passage and the remaining three, numbered
  // ".3" to ".5".
  return [
    ...steps.slice(0, 2).map(step => ({ steps: [step] })),
    { passage: PASSAGE, steps: steps.slice(2) },
  ];
}
