import { HttpError } from '../core/reply.ts';
import type { Context } from '../core/routes.ts';
import { presign } from '../storage/routes.ts';
import { type ExamTest, findTest } from './catalogue.ts';
import {
  type ExamAnswer,
  earlierAnswers,
  entriesOf,
  type Paper,
  rightOnes,
  SECTIONS,
  totalOf,
} from './questions.ts';

/** Times in Unix seconds. */
export interface SchoolExamAttempt {
  logId: string;
  startTime: number;
  submitTime?: number;
  totalCorrect?: number;
}

type Who = Pick<Context, 'db' | 'account' | 'now' | 'origin'>;

const [TO_DO, DOING, FINISH, NOT_YET, MISSED] = [0, 1, 2, 8, 12];
const ID_FILE = 'de-1';
/** Seconds to mark a test: until then the result is only announced. */
const MARKING = 30;

const seconds = ({ now }: Who) => Math.floor(now() / 1000);
const keyOf = ({ account }: Who, testId: string) => `${account.userId} ${testId}`;

const keep = ({ db, origin }: Who, key: string, content: object) => {
  const bytes = Buffer.from(JSON.stringify(content));
  db.files.set(key, { bytes, type: 'application/json' });
  return `${origin}/storage/${key}`;
};

const paperOf = ({ origin }: Who, { id, hasAllKinds = false }: ExamTest): Paper => ({
  testId: id,
  hasAllKinds,
  origin,
});

export const questionFile = (who: Who, testId: string) => {
  const test = findTest(who.account, who.now(), testId);
  return {
    testId,
    examId: test.examId,
    data: entriesOf(paperOf(who, test)),
    listSectionName: SECTIONS,
    encrypt: Buffer.from(testId).toString('base64'),
  };
};

const mark = (who: Who, { logId }: SchoolExamAttempt, test: ExamTest, answers: ExamAnswer[]) => {
  const data = entriesOf(paperOf(who, test), answers);
  keep(who, `exam/done/${logId}.json`, { data, listSectionName: SECTIONS });
  return { totalCorrect: rightOnes(data) };
};

/** Answered and marked before the pupil came here. */
const earlierAttempt = (who: Who, test: ExamTest): SchoolExamAttempt => {
  const attempt = {
    logId: `${who.account.userId}-${test.id}`,
    startTime: test.timeStart,
    submitTime: test.timeStart + 2_145,
  };
  return { ...attempt, ...mark(who, attempt, test, earlierAnswers(paperOf(who, test))) };
};

const attemptOf = (who: Who, test: ExamTest) => {
  const key = keyOf(who, test.id);
  if (test.outcome === FINISH && !who.db.schoolExams.has(key)) {
    who.db.schoolExams.set(key, earlierAttempt(who, test));
  }
  return who.db.schoolExams.get(key);
};

const statusOf = (who: Who, test: ExamTest) => {
  const attempt = attemptOf(who, test);
  if (test.outcome && test.outcome !== FINISH) return test.outcome;
  if (attempt?.submitTime) return seconds(who) < attempt.submitTime + MARKING ? 4 : FINISH;
  if (attempt) return DOING;
  if (seconds(who) > test.timeEnd) return MISSED;
  return seconds(who) < test.timeStart ? NOT_YET : TO_DO;
};

export function infoOf(who: Who, testId: string) {
  const test = findTest(who.account, who.now(), testId);
  const { duration = 45, isMonitor = true, typeMarking = 0 } = test;
  const attempt = attemptOf(who, test);
  const { startTime = seconds(who), submitTime, totalCorrect = 0 } = attempt ?? {};
  const totalQuestion = totalOf(paperOf(who, test));
  const status = statusOf(who, test);
  const answerKey = `exam/answer/${test.examId}/${testId}/${attempt?.logId}.json`;
  return {
    testId,
    logId: attempt?.logId ?? '',
    idFile: ID_FILE,
    title: test.name,
    status,
    startTime,
    endTime: Math.min(startTime + duration * 60, test.timeEnd),
    serverTime: seconds(who),
    timeServer: seconds(who),
    duration,
    durationDoing: submitTime ? submitTime - startTime : 0,
    totalQuestion,
    totalCorrect,
    totalScore: Math.round((totalCorrect / totalQuestion) * 100) / 10,
    isMonitor,
    typeMarking,
    canSubmitAnytime: test.canSubmitAnytime ?? 1,
    viewAnswer: test.viewAnswer ?? 2,
    // The player shows its token there, which a storage would refuse.
    urlDoing: `${who.origin}/main/api/school-online/exam/test/questions/${testId}`,
    ...(attempt && {
      fileAnswerUser: `${who.origin}/storage/${answerKey}`,
      preSignedUrlAnswerUser: presign(who.origin, answerKey),
    }),
    urlDone: status === FINISH ? `${who.origin}/storage/exam/done/${attempt?.logId}.json` : '',
  };
}

export function startTest(who: Who, testId: string) {
  const test = findTest(who.account, who.now(), testId);
  const now = seconds(who);
  if (now < test.timeStart || now > test.timeEnd) {
    throw new HttpError(400, 'Bài thi không trong thời gian làm bài');
  }
  if (!attemptOf(who, test)) {
    const logId = `${who.account.userId}-${testId}-${now}`;
    who.db.schoolExams.set(keyOf(who, testId), { logId, startTime: now });
  }
  return infoOf(who, testId);
}

export function handIn(who: Who, testId: string, logId: string, answers: ExamAnswer[]) {
  const attempt = who.db.schoolExams.get(keyOf(who, testId));
  if (attempt?.logId !== logId) return { status: 0, msg: 'Lượt thi không tồn tại' };
  attempt.submitTime = seconds(who);
  Object.assign(attempt, mark(who, attempt, findTest(who.account, who.now(), testId), answers));
  return { status: 1, msg: 'Đã nhận bài thi' };
}
