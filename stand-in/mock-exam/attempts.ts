/*
 * Keeps one attempt per pupil and mock test and gives out its state, its questions and its marked
 * result. An attempt begins in start or is made up from the catalogue for tests begun earlier, and
 * receive closes it by adding the answers. Whether answers are there is what tells a running
 * attempt from a finished one. Marks aren't stored but worked out from the answers at each
 * reading. The two file functions work without an account, and the result is found by its logId.
 */
import { randomUUID } from 'node:crypto';
import { HttpError } from '../core/reply.ts';
import type { Context } from '../core/routes.ts';
import { findExamTest } from './catalogue.ts';
import { earlierAnswers, entriesOf, type MockAnswer, totalOf } from './papers.ts';

/**
 * Moves one way, from running to handed in; a new try replaces the whole object.
 */
export interface ExamAttempt {
  /**
   * Handing in must name it, and the result is looked up by it.
   */
  logId: string;
  idFile: string;
  /** Unix seconds. */
  startTime: number;
  /** Once handed in. */
  answers?: MockAnswer[];
  /**
   * Seconds between start and handing in.
   */
  durationDoing?: number;
  /** The answers may not be read yet. */
  isUnpublished?: boolean;
}

type Who = Pick<Context, 'db' | 'account' | 'now' | 'origin'>;

/**
 * The values of status in infoOf. The last is for a result whose answers are still held back.
 */
const [TO_DO, DOING, FINISHED, WITHOUT_SCORES] = [0, 1, 2, 6];
const ID_FILE = 'de-1';

const seconds = ({ now }: Pick<Context, 'now'>) => Math.floor(now() / 1000);
/**
 * Everything that reads or writes examAttempts must use this key, or the pupil would get a second
 * attempt at the same test.
 */
const keyOf = ({ account }: Who, testId: string) => `${account.userId} ${testId}`;

/** Some tests were begun or done before the pupil came here. */
function attemptOf(who: Who, testId: string): ExamAttempt | undefined {
  const { earlier } = findExamTest(testId, who.now());
  const key = keyOf(who, testId);
  // The made-up attempt is added just when there is none under the key. Otherwise each reading
  // would undo what the pupil has done since.
  if (earlier && !who.db.examAttempts.has(key)) {
    // Built from the ids, so it is the same after the data is seeded again, unlike the random one
    // of a new attempt.
    const logId = `${who.account.userId}-${testId}`;
    const attempt = { logId, idFile: ID_FILE, startTime: seconds(who) - 600 };
    // For "doing", false is spread, which adds nothing: with no answers the attempt counts as
    // running, begun 600 seconds ago. Other values bring ready answers and a duration.
    who.db.examAttempts.set(key, {
      ...attempt,
      ...(earlier !== 'doing' && { answers: earlierAnswers(testId), durationDoing: 2_145 }),
      isUnpublished: earlier === 'unpublished',
    });
  }
  return who.db.examAttempts.get(key);
}

/**
 * The one place where a result is worked out, used for both the summary and the result file, so
 * the two agree.
 */
function marks(testId: string, origin: string, answers: MockAnswer[]) {
  const data = entriesOf(testId, origin, answers);
  // Brings single questions and those under a passage into one flat list, so each question weighs
  // the same.
  const questions = data.flatMap(entry => entry.dataStandard ?? entry.dataMaterial.data);
  const totalCorrect = questions.filter(
    question => 'rightAnswer' in question && question.rightAnswer,
  ).length;
  // On a scale of 10 with one decimal: 7 of 12 is 58.3 percent, rounded to 58, which gives 5.8.
  const score = Math.round((totalCorrect / questions.length) * 100) / 10;
  return { data, totalQuestion: questions.length, totalCorrect, score };
}

/**
 * The names in double braces are sent as they stand; nothing in this module fills them in.
 */
const advice = `<p><b>{{title}}</b></p><p><b>{{totalScore}}</b></p>
<p>Em nên:</p><ul><li>Xem lại các câu sai trong phần <b>Xem đáp án</b>.</li><li>Luyện thêm chương có nhiều câu sai nhất.</li></ul>
<p><a href="https://example.com/luyen-thi">Luyện thi cùng thầy cô</a></p>`;

/**
 * Looking is enough to create the attempt of a test begun earlier, as attemptOf adds it on the
 * way.
 */
export function infoOf(who: Who, id: string) {
  const test = findExamTest(id, who.now());
  const attempt = attemptOf(who, id);
  const { answers, durationDoing, isUnpublished } = attempt ?? {};
  const about = {
    testId: id,
    logId: attempt?.logId ?? '',
    title: `Bài thi môn ${test.name}`,
    totalQuestion: totalOf(test),
    duration: test.duration,
  };
  // Without answers there is nothing to mark, so the reply ends here, before marks would count an
  // unfinished test as wrong.
  if (!answers) return { ...about, status: attempt ? DOING : TO_DO };
  const { totalCorrect, totalQuestion, score } = marks(id, who.origin, answers);
  // A held-back result gets its own status and an empty popup, and the counts of right and wrong
  // answers are left out.
  return {
    ...about,
    durationDoing,
    score,
    ...(isUnpublished
      ? { status: WITHOUT_SCORES, htmlPopup: '' }
      : {
          status: FINISHED,
          scoreByQuestion: [],
          totalCorrect,
          totalIncorrect: totalQuestion - totalCorrect,
          htmlPopup: advice,
        }),
  };
}

/** Goes on with an attempt that isn't handed in. */
export function start(who: Who, id: string) {
  // Goes through attemptOf and not the map, so that a test begun earlier is continued with its own
  // logId and startTime.
  const running = attemptOf(who, id);
  // A finished attempt isn't reopened: a new one takes its place in the map, and the old result
  // can no longer be found by its logId.
  const attempt =
    running && !running.answers
      ? running
      : { logId: randomUUID(), idFile: ID_FILE, startTime: seconds(who) };
  who.db.examAttempts.set(keyOf(who, id), attempt);
  return { idFile: ID_FILE, logId: attempt.logId, testId: id };
}

export function receive(who: Who, testId: string, logId: string, answers: MockAnswer[]) {
  const attempt = who.db.examAttempts.get(keyOf(who, testId));
  // A missing attempt fails this check too, since undefined differs from the logId. So start must
  // come first, and a logId that a newer attempt has replaced is refused.
  if (attempt?.logId !== logId) throw new HttpError(400, 'Lượt thi không tồn tại');
  attempt.answers = answers;
  // Measured by the clock of these services and not taken from the client. Handing in the same
  // attempt again overwrites answers and duration.
  attempt.durationDoing = seconds(who) - attempt.startTime;
  return { status: 1, message: 'Đã nhận bài thi' };
}

/** Files need no sign-in: whoever knows their name may read them. */
type Reader = Pick<Context, 'db' | 'now' | 'origin'>;

/**
 * entriesOf gets no answers here, in contrast to marks, because this file is read before the test
 * is handed in. The examId is the testId up to its last hyphen: "a-b-2" gives "a-b".
 */
export const questionFile = ({ now, origin }: Reader, testId: string, idFile: string) => {
  const test = findExamTest(testId, now());
  return {
    testId,
    examId: testId.slice(0, testId.lastIndexOf('-')),
    idFile,
    name: `Bài thi môn ${test.name}`,
    // Long ones are told in minutes, others in seconds.
    duration: test.duration < 10 ? test.duration * 60 : test.duration,
    totalQuestion: totalOf(test),
    data: entriesOf(testId, origin),
  };
};

export const doneFile = ({ db, origin }: Reader, testId: string, logId: string) => {
  // There is no account to build the key from, so all attempts are searched. The testId has to be
  // that of the same attempt, because the answers are marked against its questions.
  const attempt = [...db.examAttempts.values()].find(one => one.logId === logId);
  if (!attempt?.answers) throw new HttpError(404, `Không có kết quả "${logId}"`);
  const { durationDoing: duration, isUnpublished } = attempt;
  // A held-back result exists, so it answers with null data, while an unknown or unfinished
  // attempt is a 404.
  if (isUnpublished) return { data: null };
  return { ...marks(testId, origin, attempt.answers), duration };
};
