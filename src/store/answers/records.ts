import { trustedNow } from '@/shared/trustedNow';
import type { UserAnswerItem } from './userAnswers';

type Id = string | number;

/** What these records need of an attempt; the players know more about it. */
export type ExamAttempt = {
  logId: Id;
  testId: Id;
  title?: string;
  idFile?: Id;
  preSignedUrlAnswerUser?: string;
};

/** The answers of one attempt as the device keeps them. Times are in milliseconds. */
export type ExamAnswerCache = {
  logId?: Id;
  timeUpdate: number;
  name?: string;
  data: UserAnswerItem[];
  userId?: Id;
  userName?: string;
  testId?: Id;
  /** Built at submission. */
  isDone: boolean;
  startTime?: number;
  endTime?: number;
  submitTime?: number;
};

/** What stands at an attempt's answer address. */
export type ExamAnswerFile = Pick<ExamAttempt, 'idFile' | 'logId' | 'testId'> & {
  data: UserAnswerItem[];
};

export const getUserAnswerCachePayload = ({
  examTestInfo,
  userAnswer,
  userId,
  userName,
  isSubmitTime = false,
  isTimeEnd = false,
  isStartTime = false,
}: {
  examTestInfo?: ExamAttempt | null;
  userAnswer?: UserAnswerItem[] | null;
  userId?: Id;
  userName?: string;
  isSubmitTime?: boolean;
  isTimeEnd?: boolean;
  isStartTime?: boolean;
}): ExamAnswerCache => {
  const now = Date.now();
  return {
    logId: examTestInfo?.logId,
    timeUpdate: now,
    name: examTestInfo?.title,
    data: userAnswer ?? [],
    userId,
    userName,
    testId: examTestInfo?.testId,
    isDone: isSubmitTime,
    ...(isStartTime && { startTime: now }),
    ...(isTimeEnd && { endTime: now }),
    ...(isSubmitTime && { submitTime: now }),
  };
};

export const getDataFileUserAnswerPayload = (
  attempt: ExamAttempt,
  answers: UserAnswerItem[],
): { url: string | undefined; body: ExamAnswerFile } => ({
  url: attempt.preSignedUrlAnswerUser,
  body: {
    data: answers,
    idFile: attempt.idFile,
    logId: attempt.logId,
    testId: attempt.testId,
  },
});

type OfAttempt = { logId?: Id };

/** Servers and records write ids now as numbers, now as text. */
export const isSameAttempt = (one: OfAttempt, other: OfAttempt): boolean =>
  String(one.logId) === String(other.logId);

export const recordOf = (
  records: readonly ExamAnswerCache[],
  attempt: OfAttempt,
): ExamAnswerCache | undefined => records.find(record => isSameAttempt(record, attempt));

/** Changes the list it is given: reducers hand in their own working copy. */
const put = <Item extends OfAttempt>(list: Item[], record: Item): Item[] => {
  const place = list.findIndex(item => isSameAttempt(item, record));
  if (place < 0) list.push(record);
  else list[place] = record;
  return list;
};

export const updateUserAnswers = (list: ExamAnswerCache[], record: ExamAnswerCache) =>
  put(list, record);

/** What a learner did during an attempt; the player adds the fields. */
export type UserActionLog = { logId: Id };

export const updateUserActionLog = <Log extends UserActionLog>(
  list: Log[] | null | undefined,
  record: Log,
): Log[] => (list ? put(list, record) : []);

/** Times in Unix seconds. An exam may be handed in once two thirds of its time are over. */
export const isLessThanTwoThirds = (start: number, end: number): boolean =>
  Math.floor(trustedNow() / 1000) < start + 0.6666666666666666 * (end - start);
