/** The rules of an attempt at a mock exam's test. Nothing here asks a server or the device. */
import { TypeAnswer } from '@/shared/constants/playerEnums';
import type {
  MockExamAnswerRecord,
  MockExamConfigFile,
  MockExamQuestion,
  MockExamQuestionEntry,
  MockExamStepAnswer,
} from './types';

type StepId = MockExamQuestion['stepId'];

/** Question files tell long tests in minutes, and what can't be minutes in seconds. */
const MOST_MINUTES = 240;
export const secondsOf = (duration: number): number =>
  duration > MOST_MINUTES ? duration : duration * 60;

/** The test's questions in their order. Throws where the file holds something else. */
export const questionsOf = ({ data }: MockExamConfigFile): MockExamQuestionEntry[] => {
  const questions = (data ?? []).flatMap(({ dataStandard, dataMaterial, ...own }) => {
    const { data: group = [], ...shared } = dataMaterial ?? {};
    return [
      ...(dataStandard ? [{ ...own, dataStandard }] : []),
      ...group.map(question => ({ ...shared, dataStandard: { ...question } })),
    ];
  });
  // Without an id there is nothing to file an answer under.
  if (questions.some(({ dataStandard }) => (dataStandard.stepId ?? '') === ''))
    throw new Error('A question without an id');
  return questions;
};

/** By the device's clock alone, from the first start: time away counts too. */
export const secondsLeft = (duration: number, timeBegin: number): number =>
  duration - Math.ceil((Date.now() - timeBegin) / 1000);

/** A test may be handed in once a third of its time is over. */
export const isTooEarly = (left: number, duration: number): boolean =>
  left >= duration - duration / 3;

export const answerOf = ({ data }: MockExamAnswerRecord, stepId: StepId) =>
  data.find(answer => String(answer.stepId) === String(stepId));

export type GivenAnswer = Partial<
  Pick<MockExamStepAnswer, 'dataOptionId' | 'dataOptionText' | 'imageAnswer'>
>;

/** An option that was taken back stays: only another one takes its place. */
const merged = (answer: MockExamStepAnswer, given: GivenAnswer): MockExamStepAnswer => ({
  ...answer,
  dataOptionId: given.dataOptionId?.length ? given.dataOptionId : answer.dataOptionId,
  dataOptionText: given.dataOptionText?.length ? given.dataOptionText : answer.dataOptionText,
  imageAnswer: given.imageAnswer ?? answer.imageAnswer,
});

export const withAnswer = (
  record: MockExamAnswerRecord,
  stepId: StepId,
  given: GivenAnswer,
  isSkip = false,
): MockExamAnswerRecord => {
  const known = answerOf(record, stepId);
  const data = known
    ? record.data.map(answer => (answer === known ? merged(answer, given) : answer))
    : [
        ...record.data,
        {
          stepId,
          dataOptionId: given.dataOptionId ?? [],
          dataOptionText: given.dataOptionText ?? [],
          imageAnswer: given.imageAnswer ?? [],
          isSkip,
          studentDoRight: true as const,
        },
      ];
  return { ...record, data };
};

/** Whoever leaves a written question open has skipped it: short ones only by going on. */
export const isSkippedBy = ({ typeAnswer }: MockExamQuestion, step: 'next' | 'back'): boolean =>
  Number(typeAnswer) === TypeAnswer.NoAnswer ||
  (step === 'next' && Number(typeAnswer) === TypeAnswer.TextOption);

export const isAnswered = (answer: MockExamStepAnswer | undefined): boolean =>
  Boolean(
    answer?.imageAnswer.length || answer?.dataOptionId[0] || answer?.dataOptionText[0]?.trim(),
  );
