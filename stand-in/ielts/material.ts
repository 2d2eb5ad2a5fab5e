/** What IELTS practices and mock tests show and ask, and how it is marked. */
import { listening } from './content/listening.ts';
import type { Sample } from './content/markup.ts';
import { reading } from './content/reading.ts';
import { vocabulary } from './content/vocabulary.ts';
import { speaking, writing } from './content/written.ts';

const materials: Record<number, Sample[]> = { 1: listening, 2: reading, 4: vocabulary };
const tasks: Record<number, typeof writing> = { 3: writing, 5: speaking };

export interface StepAnswer {
  stepId: string;
  dataOptionText: unknown[];
}

/** Work that was handed in comes marked; the marks of a written task are a teacher's. */
export interface HandedIn {
  answers: StepAnswer[];
  isMarkedByTeacher?: boolean;
}

type Marks = ReturnType<typeof mark>;

interface Step extends Omit<Sample['steps'][number], 'right' | 'explain'>, Partial<Marks> {
  stepId: string;
  idMaterial: string;
  indexStart: number;
  indexEnd: number;
  numberQuestion: number;
  explain?: string;
}

interface Task {
  stepId: string;
  idMaterial: string;
  title: string;
  question: string;
  numberQuestion: number;
  userOptionText?: string[];
  explain?: string;
  scoreTeacher?: number;
  script?: string;
}

/** A passage or a recording with its steps, or one written task. */
export interface Part {
  dataMaterial?: { idMaterial: string; title: string; contentHtml?: string; data: Step[] };
  dataStandard?: Task;
}

const plain = (text: unknown) =>
  String(text ?? '')
    .trim()
    .toLowerCase();

/** Steps that are answered as one list, in any order. */
const WHOLE_LIST = [13, 60];

function mark(typeView: number, right: string[], answer: string[]) {
  const isList = WHOLE_LIST.includes(typeView);
  const given = isList ? answer.filter(Boolean) : right.map((_, gap) => answer[gap] ?? '');
  return {
    userOptionText: given,
    answerFreeText: right,
    dataAnswer: right.map((text, index) => ({
      index,
      resultCheck: isList ? given.includes(text) : plain(given[index]) === plain(text),
    })),
  };
}

/** The parts of a section, or the one of a practice. Numbers of steps and questions run on. */
function build(
  skill: number,
  id: string,
  chosen: (count: number) => number[],
  done?: HandedIn,
): Part[] {
  let nextStep = 1;
  let nextQuestion = 0;
  const saved = (stepId: string) =>
    (done?.answers.find(answer => String(answer.stepId) === stepId)?.dataOptionText ??
      []) as string[];
  const pick = <One>(all: One[]) =>
    chosen(all.length).flatMap((place, part) => {
      const one = all[place];
      return one ? [{ one, idMaterial: part ? `${id}-${part + 1}` : id }] : [];
    });

  const samples = materials[skill];
  if (samples) {
    return pick(samples).map(({ one: { title, contentHtml, steps }, idMaterial }) => ({
      dataMaterial: {
        idMaterial,
        title,
        contentHtml,
        data: steps.map(({ right, explain, template = 0, ...step }) => {
          const numberQuestion = nextStep++;
          const stepId = `${id}.${numberQuestion}`;
          const indexStart = nextQuestion;
          nextQuestion += right.length;
          return {
            ...step,
            stepId,
            idMaterial,
            template,
            indexStart,
            indexEnd: nextQuestion - 1,
            numberQuestion,
            ...(done && { explain, ...mark(step.typeView, right, saved(stepId)) }),
          };
        }),
      },
    }));
  }
  return pick(tasks[skill] ?? writing).map(({ one, idMaterial }) => {
    const numberQuestion = nextStep++;
    const stepId = `${id}.${numberQuestion}`;
    return {
      dataStandard: {
        stepId,
        idMaterial,
        title: 'Your turn',
        question: one.question,
        numberQuestion,
        ...(done && { userOptionText: saved(stepId), explain: one.example }),
        ...(done?.isMarkedByTeacher && { scoreTeacher: one.band, script: one.comment }),
      },
    };
  });
}

/** All parts of a mock test's section. */
export const sectionOf = (type: number, id: string, done?: HandedIn) =>
  build(type, id, count => [...Array(count).keys()], done);

/** A practice has one part. "LT-2-5": the skill, and the place in its list. */
export const practiceOf = (id: string, done?: HandedIn) => {
  const [, skill, place] = id.split('-').map(Number);
  return build(skill ?? 0, id, count => [((place ?? 1) - 1) % count], done);
};

const entryOf = (
  { idMaterial, stepId }: Pick<Task, 'idMaterial' | 'stepId'>,
  indexTitle: number,
  part: number,
) => ({ idMaterial, indexTitle, stepId, partNumber: part + 1 });

/** One entry for every single question, for the strips of numbers. */
export function questionsOf(parts: Part[]) {
  let index = -1;
  return parts.flatMap(({ dataMaterial, dataStandard }, part) => {
    if (dataStandard) {
      index += 1;
      return [{ ...entryOf(dataStandard, index, part), index }];
    }
    return (dataMaterial?.data ?? []).flatMap(step => {
      index += 1;
      return Array.from({ length: step.indexEnd - step.indexStart + 1 }, (_, gap) => ({
        ...entryOf(step, step.indexStart + gap, part),
        index,
        ...(step.dataAnswer && { resultCheck: step.dataAnswer[gap]?.resultCheck }),
      }));
    });
  });
}
