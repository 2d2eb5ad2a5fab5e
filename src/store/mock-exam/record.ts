/**
 * The answers of an attempt. They wait on the device, also through a restart, until the server has
 * taken them all at once.
 */
import { keyValueStore } from '@/platform/key-value-store';
import { DEVICE_KEYS, deviceStorage } from '@/shared/storage/deviceStorage';
import { answerOf, type GivenAnswer, withAnswer } from './attempt';
import type { MockExamAnswerRecord, MockExamAttempt, MockExamStepAnswer } from './types';

const startKey = (testId: string) => DEVICE_KEYS.competitionStart + testId;

const parsed = (text: string | null): MockExamAnswerRecord | undefined => {
  try {
    const record = JSON.parse(text ?? 'null');
    return Array.isArray(record?.data) ? record : undefined;
  } catch {
    return undefined;
  }
};

/** What this device knows of an attempt that the server has started or goes on with. */
export const resumeAttempt = async (
  userId: string,
  testId: string,
  { logId }: MockExamAttempt,
): Promise<{ record?: MockExamAnswerRecord; timeBegin: number }> => {
  // Not `getDataCompetition`: a record that can't be read isn't missing, and must not be replaced.
  const kept = parsed(await keyValueStore.getItem(DEVICE_KEYS.competition + testId + userId));
  // The start time names no pupil: it counts only beside this one's answers to the same attempt.
  const record = kept?.logId === logId ? kept : undefined;
  const begun = record && Number(await keyValueStore.getItem(startKey(testId)));
  const timeBegin = begun || Date.now();
  if (!begun)
    keyValueStore.setItem(startKey(testId), JSON.stringify(timeBegin)).catch(() => undefined);
  return { record, timeBegin };
};

const build = (userId: string, key: string, first: MockExamAnswerRecord) => {
  let record = first;
  let isOver = false;
  const save = () => {
    if (!isOver) void deviceStorage.setDataCompetition(record, userId);
  };
  save();
  return {
    answers: () => record,
    of: (stepId: MockExamStepAnswer['stepId']) => answerOf(record, stepId),
    put: (stepId: MockExamStepAnswer['stepId'], given: GivenAnswer, isSkip?: boolean) => {
      record = withAnswer(record, stepId, given, isSkip);
      save();
    },
    /** The server has them. A photo that arrives later must not bring the record back. */
    forget: () => {
      isOver = true;
      records.delete(key);
      deviceStorage.removeDataCompetition(record.testId, userId);
      void keyValueStore.removeItem(startKey(record.testId)).catch(() => undefined);
    },
  };
};

export type AttemptRecord = ReturnType<typeof build>;

const records = new Map<string, AttemptRecord>();

/** One record for each attempt, however often its player is opened. */
export const openRecord = (userId: string, first: MockExamAnswerRecord): AttemptRecord => {
  const key = `${userId} ${first.logId}`;
  const record = records.get(key) ?? build(userId, key, first);
  records.set(key, record);
  return record;
};
