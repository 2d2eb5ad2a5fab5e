import type {
  IeltsContent,
  IeltsPracticeDetail,
  IeltsQuestionStep,
  IeltsSectionDetail,
  IeltsStepAnswer,
} from '@/store/ielts-practice/types';

/** One question in the strip under a practice or a section. */
export interface IeltsQuestionItem {
  stepId: string;
  /** Its number, from 0. */
  indexTitle: number;
  /** Its place among those of its step. */
  indexInGroup: number;
  /** From 1; only sections have parts. */
  partNumber?: number;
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

const numbered = (entries: readonly Entry[]): IeltsQuestionItem[] => {
  const counts = new Map<string, number>();
  return entries.map(({ stepId, indexTitle, partNumber }) => {
    const indexInGroup = counts.get(stepId) ?? 0;
    counts.set(stepId, indexInGroup + 1);
    return { stepId, indexTitle, partNumber, indexInGroup };
  });
};

export const workOfPractice = (detail: IeltsPracticeDetail): IeltsWork => ({
  attempt: `ielts-${detail.idPractice}-${detail.startTime}`,
  read: detail.fileAnswerUser,
  write: detail.preSignedUrlAnswerUser,
  parts: (detail.data[0]?.data ?? []).slice(0, 1),
  // Only sections of mock tests have parts.
  questions: numbered(detail.questions).map(question => ({ ...question, partNumber: undefined })),
});

export const workOfSection = (ieltsId: string, detail: IeltsSectionDetail): IeltsWork => ({
  attempt: `ielts-${ieltsId}.${detail.typeSection}-${detail.startTimeSection}`,
  read: detail.fileAnswerUser,
  write: detail.preSignedUrlAnswerUser,
  parts: detail.parts.flatMap(({ questions }) => questions.slice(0, 1)),
  questions: numbered(detail.questions),
});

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

/** Whether a question has its dot. A list that answers the step as a whole counts for all of them. */
export const isAnswered = (
  { indexInGroup }: Pick<IeltsQuestionItem, 'indexInGroup'>,
  answer: IeltsStepAnswer | undefined,
): boolean => {
  const texts = answer?.dataOptionText ?? [];
  return Boolean((texts.length === 1 && texts[0]) || texts[indexInGroup]);
};
