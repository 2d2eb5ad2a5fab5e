/** The question files of mock exams, and the same with the marks for some answers. */
import type { Mixed } from '../practice/mixed.ts';
import { isRight, type Task, tasksOf } from '../practice/tasks.ts';
import { steady } from '../progress/seed.ts';
import { otherKinds } from '../school-exam/questions.ts';
import type { ExamTest } from './catalogue.ts';

/** What a pupil handed in, for one question. */
export interface MockAnswer {
  stepId: string | number;
  dataOptionId?: unknown[] | null;
  dataOptionText?: unknown[] | null;
  imageAnswer?: unknown[] | null;
}

/**
 * Compared with the whole test id, which the catalogue builds as exam id, hyphen, subject code.
 * Changing either part there makes this test an ordinary paper.
 */
const ALL_KINDS = 'thi-thu-vao-10-TOAN';
/** Each paper holds several sets of five. */
const SETS = 4;

/**
 * Both tasks below must carry this very string: entriesOf groups neighbours by equal passage and
 * picks the sound file by comparing with it.
 */
const LISTENING = '<p><b>Nghe đoạn ghi âm</b> rồi trả lời hai câu hỏi sau.</p>';

const listening: Mixed[] = [
  {
    passage: LISTENING,
    question: { typeAnswer: 0, question: '<p>Chuông reo mấy tiếng?</p>' },
    options: ['2 tiếng', '3 tiếng', '4 tiếng', '5 tiếng'],
    right: { option: 2 },
    explain: '<p>Chuông reo 4 tiếng.</p>',
  },
  {
    passage: LISTENING,
    question: {
      typeAnswer: 2,
      question: '<p>Cứ $15$ phút chuông reo một tiếng. Khi ấy đã qua bao nhiêu phút?</p>',
    },
    right: { oneOf: ['60', '60 phút'] },
    explain: '<p>$4 \\cdot 15 = 60$ (phút).</p>',
  },
];

/**
 * Replaces the ids the tasks came with by their place in this paper, so the third one becomes
 * "<testId>.3". Answers are matched by these ids.
 */
const numbered = (testId: string, tasks: (Mixed | Task)[]): Task[] =>
  tasks.map((task, index) => ({
    ...task,
    stepId: `${testId}.${index + 1}`,
    number: index + 1,
  }));

/**
 * Built afresh on each call, for the questions, the marks and the total alike. The same test id
 * has to give the same tasks in the same order, or answers would land on other questions.
 */
const paperOf = (testId: string, origin: string): Task[] => {
  if (testId === ALL_KINDS) {
    const written = tasksOf('KT-TOAN-C9-1').filter(({ right }) => !('spoken' in right));
    const [one, table] = [tasksOf('KT-TOAN-C3-1')[0], otherKinds(origin)[0]];
    // Either of the two may be undefined when its list is empty; flatMap then leaves it out.
    const pages = [one, table].flatMap(task => task ?? []);
    return numbered(testId, [...written, ...listening, ...pages]);
  }
  // Exam ids contain hyphens themselves, so only the last piece is the subject:
  // "thi-thu-hoc-ki-VATLY" gives VATLY.
  const subject = testId.split('-').at(-1);
  // Places 0 to 3 ask for the sets numbered 11 to 14.
  const sets = Array.from({ length: SETS }, (_, place) =>
    tasksOf(`KT-${subject}-C9-${place + 11}`),
  ).flat();
  // Sets may repeat a question; the first with the same text stays. Numbering comes after this
  // filter, so it has no gaps.
  const isFirst = ({ question }: Task, index: number) =>
    sets.findIndex(other => other.question.question === question.question) === index;
  return numbered(testId, sets.filter(isFirst));
};

export const totalOf = ({ id }: ExamTest) => paperOf(id, '').length;

const marksOf = (task: Task, answer: MockAnswer | undefined) => {
  const { right, explain } = task;
  // Option ids may arrive as text or numbers, while right.option is a number. A null or missing
  // list counts as nothing chosen.
  const chosen = answer?.dataOptionId?.map(Number) ?? [];
  const texts = answer?.dataOptionText ?? [];
  const judge = () => {
    if (!answer) return false;
    if ('option' in right) return chosen[0] === right.option;
    // The teacher is content with whatever was handed in.
    if ('self' in right) return texts.some(Boolean) || Boolean(answer.imageAnswer?.length);
    return isRight(task, answer);
  };
  return {
    rightAnswer: judge(),
    answerOptionId: 'option' in right ? [right.option] : [],
    answerFreeText: 'texts' in right ? right.texts : 'oneOf' in right ? right.oneOf : undefined,
    userOptionId: chosen,
    userOptionText: texts,
    imageAnswer: answer?.imageAnswer ?? [],
    explain,
    flashcardId: 'option' in right ? 'TOAN-C9-1' : null,
  };
};

/**
 * Giving answers, even an empty list, adds marks to every question and turns option ids from text
 * into numbers.
 */
export const entriesOf = (testId: string, origin: string, answers?: MockAnswer[]) => {
  const tasks = paperOf(testId, origin);
  const pageOf = (task: Task) => {
    const { question: page, options, stepId, number } = task;
    const { question: content, ...kind } = page;
    const answer = answers?.find(given => String(given.stepId) === stepId);
    return {
      template: 0,
      ...kind,
      content,
      stepId,
      stepIndex: number - 1,
      // Its place in the bank of all questions.
      numberQuestion: 48_200 + number * 7,
      options: options?.map((name, place) => ({
        idOption: answers ? place : String(place),
        content: name,
        ...(answers && { userSelected: String(answer?.dataOptionId?.[0]) === String(place) }),
      })),
      ...(answers && marksOf(task, answer)),
    };
  };
  // Tasks sharing a passage become one entry where the first stands, and the later ones yield
  // nothing. They must be neighbours, because the filter gathers them from the whole paper.
  return tasks.flatMap((task, index) => {
    const { passage } = task;
    if (!passage) return { typeData: 0, dataStandard: pageOf(task) };
    if (tasks[index - 1]?.passage === passage) return [];
    const urlMedia = passage === LISTENING ? `${origin}/storage/learning/bells.wav` : '';
    const data = tasks.filter(other => other.passage === passage).map(pageOf);
    const group = { materialId: `${testId}.m${index}`, contentHtml: passage, urlMedia };
    return { typeData: 1, dataMaterial: { ...group, typeData: 1, codeYoutube: '', data } };
  });
};

/** Mostly right, and always the same. */
export const earlierAnswers = (testId: string): MockAnswer[] =>
  paperOf(testId, '').flatMap(({ stepId, right, options = [] }) => {
    if (!('option' in right)) return [];
    // The wrong choice is the option after the right one, wrapping round: with four options and 3
    // right, 4 % 4 gives 0.
    const option = steady(`mock ${stepId}`) < 0.7 ? right.option : right.option + 1;
    return { stepId, dataOptionId: [String(option % options.length)] };
  });
