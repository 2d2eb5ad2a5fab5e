import { HttpError } from '../core/reply.ts';
import type { Context } from '../core/routes.ts';
import { stepsOf } from '../practice/questions.ts';
import { steady } from '../progress/seed.ts';
import { presign } from '../storage/routes.ts';
import { type ExamTest, findTest } from './catalogue.ts';

/** Times in Unix seconds. */
export interface SchoolExamAttempt {
  logId: string;
  startTime: number;
  submitTime?: number;
  totalCorrect?: number;
}

export interface ExamAnswer {
  stepId: string | number;
  dataOptionId?: unknown[] | null;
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

const SECTIONS = ['Phần I. Kiến thức chung', 'Phần II. Vận dụng'];

const questionsOf = (testId: string, isDone: boolean, answers: ExamAnswer[] = []) =>
  stepsOf(testId).map(({ stepId, content, options, right, explain }, index) => {
    const chosen = answers.find(answer => answer.stepId === stepId)?.dataOptionId?.[0];
    const answerOptionId = right + 1;
    const isRight = String(chosen) === String(answerOptionId);
    return {
      typeData: 0,
      indexSection: index < 3 ? 0 : 1,
      dataStandard: {
        stepId,
        stepIndex: index,
        numberQuestion: index + 1,
        typeAnswer: 0,
        question: `<p>${content}</p>`,
        options: options.map((name, place) => ({
          idOption: place + 1,
          name,
          ...(isDone && { userSelected: String(chosen) === String(place + 1) }),
        })),
        ...(isDone && {
          answerOptionId,
          rightAnswer: isRight,
          userOptionId: chosen === undefined ? [] : [chosen],
          explain: `<p>${explain}</p>`,
        }),
      },
    };
  });

const questionFile = (who: Who, { id, examId }: ExamTest) =>
  keep(who, `exam/questions/${id}.json`, {
    testId: id,
    examId,
    data: questionsOf(id, false),
    listSectionName: SECTIONS,
    encrypt: Buffer.from(id).toString('base64'),
  });

const mark = (who: Who, { logId }: SchoolExamAttempt, testId: string, answers: ExamAnswer[]) => {
  const data = questionsOf(testId, true, answers);
  keep(who, `exam/done/${logId}.json`, { data, listSectionName: SECTIONS });
  return { totalCorrect: data.filter(({ dataStandard }) => dataStandard.rightAnswer).length };
};

/** Mostly right, and always the same. */
const earlierAnswer = ({ stepId, options, right }: ReturnType<typeof stepsOf>[number]) => {
  const option = steady(`exam ${stepId}`) < 0.7 ? right : (right + 1) % options.length;
  return { stepId, dataOptionId: [option + 1] };
};

/** Answered and marked before the pupil came here. */
const earlierAttempt = (who: Who, { id, timeStart }: ExamTest): SchoolExamAttempt => {
  const attempt = {
    logId: `${who.account.userId}-${id}`,
    startTime: timeStart,
    submitTime: timeStart + 2_145,
  };
  return { ...attempt, ...mark(who, attempt, id, stepsOf(id).map(earlierAnswer)) };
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
  const totalQuestion = stepsOf(testId).length;
  const answerKey = `exam/answer/${test.examId}/${testId}/${attempt?.logId}.json`;
  return {
    testId,
    logId: attempt?.logId ?? '',
    idFile: ID_FILE,
    title: test.name,
    status: statusOf(who, test),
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
    urlDoing: questionFile(who, test),
    ...(attempt && {
      fileAnswerUser: `${who.origin}/storage/${answerKey}`,
      preSignedUrlAnswerUser: presign(who.origin, answerKey),
    }),
    urlDone: submitTime ? `${who.origin}/storage/exam/done/${attempt?.logId}.json` : '',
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
  Object.assign(attempt, mark(who, attempt, testId, answers));
  return { status: 1, msg: 'Đã nhận bài thi' };
}
