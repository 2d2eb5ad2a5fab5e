/** What school exams ask, and how they are marked. */
import type { Mixed } from '../practice/mixed.ts';
import { isRight, type Task, tasksOf } from '../practice/tasks.ts';
import { steady } from '../progress/seed.ts';

export interface ExamAnswer {
  stepId: string | number;
  dataOptionId?: unknown[] | null;
  dataOptionText?: unknown[] | null;
  imageAnswer?: unknown[] | null;
}

/** Pages write "Phần 1: " before them. */
export const SECTIONS = ['Trắc nghiệm', 'Trả lời ngắn', 'Tự luận'];

const sectionOf = ({ question: { typeAnswer } }: Mixed): number =>
  typeAnswer < 2 ? 0 : typeAnswer === 3 ? 2 : 1;

const blank = '<input type="text">';

/** Kinds that practices lack. */
export const otherKinds = (origin: string): Mixed[] => [
  {
    question: {
      typeAnswer: 5,
      typeView: 0,
      question: `<p>Điền số thích hợp: hàm số $y = 2x^2$ có</p><table class="table" style="text-align:center"><tbody><tr><td>x</td><td>−1</td><td>0</td><td>2</td></tr><tr><td>y</td><td>${blank}</td><td>${blank}</td><td>${blank}</td></tr></tbody></table>`,
    },
    right: { texts: ['2', '0', '8'] },
    explain: '<p>Thay từng giá trị của $x$ vào $2x^2$.</p>',
  },
  {
    question: {
      typeAnswer: 2,
      questionUrlSpeech: `${origin}/storage/learning/bells.wav`,
      question: '<p>Nghe và cho biết: chuông reo mấy tiếng?</p>',
    },
    right: { oneOf: ['4', 'bốn'] },
    explain: '<p>Chuông reo 4 tiếng.</p>',
  },
  {
    question: {
      typeAnswer: 3,
      question:
        '<p>Ghi âm (khoảng một phút): em hãy nêu các bước giải một bài toán bằng cách lập phương trình.</p>',
    },
    right: { self: true },
    explain: '<p>Chọn ẩn, lập phương trình, giải và đối chiếu điều kiện.</p>',
  },
];

/** Some tests ask every kind of question, in three sections; all others have one section. */
const examTasks = (testId: string, hasAllKinds: boolean, origin: string): Task[] => {
  if (!hasAllKinds) return tasksOf(testId);
  const asked = [
    // Speech is scored while one practises, not in exams.
    ...tasksOf('KT-TOAN-C9-1', origin).filter(({ right }) => !('spoken' in right)),
    ...otherKinds(origin),
  ];
  return asked
    .toSorted((one, other) => sectionOf(one) - sectionOf(other))
    .map((task, index) => ({ ...task, stepId: `${testId}.${index + 1}`, number: index + 1 }));
};

const rightOption = ({ right }: Task) => ('option' in right ? right.option + 1 : undefined);

const isAnswered = ({ dataOptionText, imageAnswer }: ExamAnswer) =>
  Boolean(dataOptionText?.some(Boolean) || imageAnswer?.length);

const marksOf = (task: Task, answer: ExamAnswer | undefined) => {
  const { right, explain } = task;
  const chosen = answer?.dataOptionId?.[0];
  const judge = () => {
    if (!answer) return false;
    if ('option' in right) return String(chosen) === String(rightOption(task));
    // The teacher is content with whatever was handed in.
    return 'self' in right ? isAnswered(answer) : isRight(task, answer);
  };
  return {
    answerOptionId: rightOption(task),
    answerFreeText: 'texts' in right ? right.texts : 'oneOf' in right ? right.oneOf : undefined,
    rightAnswer: judge(),
    userOptionId: answer?.dataOptionId ?? [],
    userOptionText: answer?.dataOptionText ?? [],
    imageAnswer: answer?.imageAnswer ?? [],
    explain,
  };
};

export interface Paper {
  testId: string;
  hasAllKinds: boolean;
  origin: string;
}

export const totalOf = ({ testId, hasAllKinds, origin }: Paper): number =>
  examTasks(testId, hasAllKinds, origin).length;

/** The entries of a question file: as asked, or with the marks for some answers. */
export const entriesOf = ({ testId, hasAllKinds, origin }: Paper, answers?: ExamAnswer[]) => {
  const tasks = examTasks(testId, hasAllKinds, origin);
  const pageOf = (task: Task) => {
    const { question, options, stepId, number } = task;
    const answer = answers?.find(given => String(given.stepId) === stepId);
    const chosen = String(answer?.dataOptionId?.[0]);
    return {
      ...question,
      stepId,
      stepIndex: number - 1,
      numberQuestion: number,
      status: 0,
      options: options?.map((name, place) => ({
        idOption: place + 1,
        name,
        ...(answers && { userSelected: chosen === String(place + 1) }),
      })),
      ...(answers && marksOf(task, answer)),
    };
  };
  return tasks.flatMap((task, index) => {
    const { passage } = task;
    const indexSection = sectionOf(task);
    if (!passage) return { typeData: 0, indexSection, dataStandard: pageOf(task) };
    if (tasks[index - 1]?.passage === passage) return [];
    const data = tasks.filter(other => other.passage === passage).map(pageOf);
    return { typeData: 1, indexSection, dataMaterial: { data, contentHtml: passage } };
  });
};

export const rightOnes = (entries: ReturnType<typeof entriesOf>): number =>
  entries
    .flatMap(entry => entry.dataStandard ?? entry.dataMaterial.data)
    .filter(question => 'rightAnswer' in question && question.rightAnswer).length;

/** Mostly right, and always the same. */
export const earlierAnswers = ({ testId, hasAllKinds, origin }: Paper): ExamAnswer[] =>
  examTasks(testId, hasAllKinds, origin).flatMap(({ stepId, right, options = [] }) => {
    if ('texts' in right) return { stepId, dataOptionText: right.texts };
    if ('self' in right) {
      const imageAnswer = ['trang-1', 'trang-2', 'trang-3'].map(
        page => `${origin}/storage/learning/${page}.png`,
      );
      return { stepId, dataOptionText: ['Bài làm của em ở trong ảnh ạ.'], imageAnswer };
    }
    // Whatever is left is open.
    if (!('option' in right)) return [];
    const option = steady(`exam ${stepId}`) < 0.7 ? right.option : right.option + 1;
    return { stepId, dataOptionId: [(option % options.length) + 1] };
  });
