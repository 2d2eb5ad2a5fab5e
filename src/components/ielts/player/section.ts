import type {
  IeltsContent,
  IeltsPracticeDetail,
  IeltsQuestionStep,
  IeltsSectionDetail,
  IeltsStepAnswer,
} from '@/store/ielts-practice/types';
import { StepKind } from '../pages/stepKinds';

/** One question in the strip under a practice or a section. */
export interface IeltsQuestionItem {
  stepId: string;
  /** Its number, from 0. */
  indexTitle: number;
  /** Its place among those of its step. */
  indexInGroup: number;
  /** From 1; only sections have parts. */
  partNumber?: number;
  /** Its step is answered by one list, in which no entry belongs to a question of its own. */
  isInList?: boolean;
}

/** What a player works on: a practice is a section with one part. */
export interface IeltsWork {
  /** Names the attempt: the services have no id for one. */
  attempt: string;
  read: string;
  write: string;
  parts: readonly IeltsContent[];
  questions: readonly IeltsQuestionItem[];
}

type Entry = Pick<IeltsQuestionItem, 'stepId' | 'indexTitle' | 'partNumber'>;

/** Some of many, and lists of choices. */
const WHOLE_LISTS: number[] = [StepKind.Several, StepKind.ChoiceLists];

const numbered = (
  entries: readonly Entry[],
  parts: readonly IeltsContent[],
): IeltsQuestionItem[] => {
  const counts = new Map<string, number>();
  const lists = new Set(
    parts.flatMap(({ dataMaterial }) =>
      (dataMaterial?.data ?? [])
        .filter(({ typeView }) => WHOLE_LISTS.includes(Number(typeView)))
        .map(({ stepId }) => String(stepId)),
    ),
  );
  return entries.map(({ indexTitle, partNumber, ...entry }) => {
    // Some come as numbers.
    const stepId = String(entry.stepId);
    const indexInGroup = counts.get(stepId) ?? 0;
    counts.set(stepId, indexInGroup + 1);
    return { stepId, indexTitle, partNumber, indexInGroup, isInList: lists.has(stepId) };
  });
};

export const workOfPractice = (detail: IeltsPracticeDetail): IeltsWork => {
  const parts = (detail.data[0]?.data ?? []).slice(0, 1);
  return {
    attempt: `ielts-${detail.idPractice}-${detail.startTime}`,
    read: detail.fileAnswerUser,
    write: detail.preSignedUrlAnswerUser,
    parts,
    // Only sections of mock tests have parts.
    questions: numbered(detail.questions, parts).map(question => ({
      ...question,
      partNumber: undefined,
    })),
  };
};

export const workOfSection = (
  ieltsId: string,
  type: number,
  detail: IeltsSectionDetail,
): IeltsWork => {
  const parts = detail.parts.flatMap(({ questions }) => questions.slice(0, 1));
  return {
    attempt: `ielts-${ieltsId}.${type}-${detail.startTimeSection}`,
    read: detail.fileAnswerUser,
    write: detail.preSignedUrlAnswerUser,
    parts,
    questions: numbered(detail.questions, parts),
  };
};

export const stepsOf = ({ parts }: Pick<IeltsWork, 'parts'>) =>
  parts.flatMap(
    ({
      dataMaterial,
      dataStandard,
    }): Pick<IeltsQuestionStep, 'stepId' | 'indexStart' | 'indexEnd'>[] =>
      dataMaterial?.data ?? (dataStandard ? [{ ...dataStandard, indexStart: 0, indexEnd: 0 }] : []),
  );

export const answerTo = (stepId: string, dataOptionText: string[]): IeltsStepAnswer => ({
  isSkip: true,
  studentDoRight: null,
  stepId,
  dataOptionText,
});

/** Whether a question has its dot. A list gives as many as it holds choices. */
export const isAnswered = (
  { indexInGroup, isInList }: Pick<IeltsQuestionItem, 'indexInGroup' | 'isInList'>,
  answer: IeltsStepAnswer | undefined,
): boolean => {
  const texts = answer?.dataOptionText ?? [];
  if (isInList) return indexInGroup < texts.filter(Boolean).length;
  return Boolean((texts.length === 1 && texts[0]) || texts[indexInGroup]);
};
