import { type Id, isSameId } from '@/shared/ids';
import type { ExamAnswerCache } from '@/store/answers/records';

interface Asked {
  testId: Id;
  userId?: Id;
  /** Of the attempt that the server has open. */
  logId?: Id;
}

/**
 * This device's record of the pupil's attempt at a test. Where the attempt isn't known it is the
 * newest one: a test may have been taken before.
 */
export const ownAttempt = (
  records: readonly ExamAnswerCache[],
  { testId, userId, logId }: Asked,
): ExamAnswerCache | undefined =>
  records
    .filter(record => isSameId(record.testId, testId) && isSameId(record.userId, userId))
    .filter(record => !logId || isSameId(record.logId, logId))
    .reduce<ExamAnswerCache | undefined>(
      (newest, record) => (newest && newest.timeUpdate >= record.timeUpdate ? newest : record),
      undefined,
    );
