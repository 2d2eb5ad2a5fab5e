/** What players ask and how an answer is judged, for every kind of question. */
import { type Mixed, mixed } from './mixed.ts';
import { stepsOf } from './questions.ts';

/** What a pupil sent, whichever player it came from. */
export interface Given {
  dataOptionId?: unknown[] | null;
  dataOptionText?: unknown[] | null;
  studentDoRight?: boolean | null;
  urlAudio?: string | null;
}

export interface Task extends Mixed {
  stepId: string;
  /** Counts from 1. */
  number: number;
}

const single = (content: string, options: string[], option: number, explain: string): Mixed => ({
  question: { typeAnswer: 0, typeView: 0, question: `<p>${content}</p>` },
  options,
  right: { option },
  explain: `<p>${explain}</p>`,
});

/** A few practices and tests ask every kind of question, all others the common ones. */
export const tasksOf = (code: string, origin = ''): Task[] => {
  const common = () =>
    stepsOf(code).map(({ content, options, right, explain }) =>
      single(content, options, right, explain),
    );
  return (mixed[code]?.(origin) ?? common()).map((task, index) => ({
    ...task,
    stepId: `${code}.${index + 1}`,
    number: index + 1,
  }));
};

export const optionsOf = ({ stepId, options }: Task) =>
  options?.map((name, index) => ({ idOption: `${stepId}-${index}`, name }));

const plain = (text: unknown) =>
  String(text ?? '')
    .trim()
    .toLowerCase()
    .replace(/\s+/g, ' ')
    .replace(/(\d)\.(\d)/g, '$1,$2');

const textsOf = ({ dataOptionText }: Given) => (dataOptionText ?? []).map(plain);

export function isRight({ right, stepId }: Task, given: Given): boolean {
  if ('option' in right) return given.dataOptionId?.[0] === `${stepId}-${right.option}`;
  if ('texts' in right) return textsOf(given).join('|') === right.texts.map(plain).join('|');
  if ('oneOf' in right) return right.oneOf.map(plain).includes(textsOf(given).join(' '));
  // Spoken without a recording: nobody heard anything wrong.
  return 'self' in right ? given.studentDoRight === true : true;
}

/** What the page of an answered question marks. */
export function marksOf(task: Task, given: Given) {
  const { right, explain, question } = task;
  return {
    typeAnswer: question.typeAnswer,
    // Pages show it once more with the right answer filled in; a spoken one has none to fill in.
    content: 'spoken' in right ? '' : question.question,
    explain,
    options: optionsOf(task)?.map((option, index) => ({
      ...option,
      isAnswer: 'option' in right && index === right.option,
      userSelect: given.dataOptionId?.[0] === option.idOption,
    })),
    userOptionText: given.dataOptionText ?? [],
    answerFreeText: 'texts' in right ? right.texts : [],
  };
}

/** Questions about one passage come together. */
export const groupOf = (tasks: Task[], task: Task): Task[] =>
  task.passage ? tasks.filter(({ passage }) => passage === task.passage) : [];
