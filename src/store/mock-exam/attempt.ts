/** The rules of an attempt at a mock exam's test. Nothing here asks a server or the device. */

import { TypeAnswer } from '@/shared/constants/playerEnums';
import { isSameId } from '@/shared/ids';
import type {
  MockExamAnswerRecord,
  MockExamConfigFile,
  MockExamQuestion,
  MockExamQuestionEntry,
  MockExamStepAnswer,
} from './types';

type StepId = MockExamQuestion['stepId'];

const MOST_MINUTES = 240;
/**
 * Question files tell long tests in minutes, and what can't be minutes in seconds. Throws where they
 * tell no time: it would be up at once, with nothing left to do but hand in an empty test.
 */
export const secondsOf = (duration: number | string | null | undefined): number => {
  const time = Number(duration);
  if (!(time > 0)) throw new Error('A test without a time');
  return time > MOST_MINUTES ? time : time * 60;
};

/** The test's questions in their order. Throws where the file holds something else. */
export const questionsOf = ({ data }: MockExamConfigFile): MockExamQuestionEntry[] => {
  const questions = (data ?? []).flatMap(({ dataStandard, dataMaterial, ...own }) => {
    const { data: group, ...shared } = dataMaterial ?? {};
    // An entry names both kinds, and leaves the other one empty.
    const hasOwn = dataStandard && Object.keys(dataStandard).length > 0;
    return [
      ...(hasOwn ? [{ ...own, dataStandard }] : []),
      ...(group ?? []).map(question => ({ ...shared, dataStandard: { ...question } })),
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

/**
 * A test may be handed in once a third of its time is over. More than all of it is left where the
 * device's clock was put back: nobody knows then, and the answers must get out.
 */
export const isTooEarly = (left: number, duration: number): boolean =>
  left >= duration - duration / 3 && left <= duration;

export const answerOf = ({ data }: MockExamAnswerRecord, stepId: StepId) =>
  data.find(answer => isSameId(answer.stepId, stepId));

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

/** The server's word of refusal, which may come as a success. */
export const refusalOf = (reply: unknown): string | undefined => {
  const { status, msg, message } = (reply ?? {}) as Record<string, unknown>;
  const reason = msg || message;
  return String(status) === '0' && reason ? String(reason) : undefined;
};

/** The reply, unless it is a refusal: its status would read like that of work that was never begun. */
export const unlessRefused = <Reply>(reply: Reply): Reply => {
  const refusal = refusalOf(reply);
  if (refusal) throw new Error(refusal);
  return reply;
};
