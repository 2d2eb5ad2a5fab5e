/**
 * The answers of an attempt. They wait on the device, also through a restart, until the server has
 * taken them all at once.
 */
import { keyValueStore } from '@/platform/key-value-store';
import { DEVICE_KEYS, deviceStorage, SAVED } from '@/shared/storage/deviceStorage';
import { answerOf, type GivenAnswer, withAnswer } from './attempt';
import { forgetStart, keepStart, readStart } from './start';
import type { MockExamAnswerRecord, MockExamAttempt, MockExamStepAnswer } from './types';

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
  // A start time names no attempt: it counts only beside this pupil's answers to the same one.
  const record = kept?.logId === logId ? kept : undefined;
  const begun = record && (await readStart(testId, userId));
  const timeBegin = begun ?? Date.now();
  if (!begun) keepStart(testId, userId, timeBegin);
  return { record, timeBegin };
};

/** As the device keeps it. `unheard`: what was handed in without a reply, and may arrive yet. */
type KeptRecord = MockExamAnswerRecord & { unheard?: string[] };

const build = (userId: string, key: string, { unheard: earlier, ...first }: KeptRecord) => {
  let record = first;
  const unheard = new Set(earlier);
  let isOver = false;
  let saving: Promise<unknown> = Promise.resolve(SAVED);
  const save = () => {
    const kept: KeptRecord = unheard.size > 0 ? { ...record, unheard: [...unheard] } : record;
    if (!isOver) saving = deviceStorage.setDataCompetition(kept, userId);
  };
  save();
  return {
    answers: () => record,
    /** What was handed in without a reply. */
    unheard: (): ReadonlySet<string> => unheard,
    /** Before these are handed in. */
    send: (content: string) => {
      unheard.add(content);
      save();
    },
    refuse: (content: string) => {
      unheard.delete(content);
      save();
    },
    of: (stepId: MockExamStepAnswer['stepId']) => answerOf(record, stepId),
    put: (stepId: MockExamStepAnswer['stepId'], given: GivenAnswer, isSkip?: boolean) => {
      record = withAnswer(record, stepId, given, isSkip);
      save();
    },
    /** Resolves once the device has noted the newest answer, and tells whether it could. */
    saved: async () => (await saving) === SAVED,
    /** The server has them. A photo that arrives later must not bring the record back. */
    forget: () => {
      isOver = true;
      records.delete(key);
      deviceStorage.removeDataCompetition(record.testId, userId);
      forgetStart(record.testId, userId);
    },
  };
};

export type AttemptRecord = ReturnType<typeof build>;

const records = new Map<string, AttemptRecord>();

/** One record for each attempt, however often its player is opened. */
export const openRecord = (userId: string, first: KeptRecord): AttemptRecord => {
  const key = `${userId} ${first.logId}`;
  const record = records.get(key) ?? build(userId, key, first);
  records.set(key, record);
  return record;
};
