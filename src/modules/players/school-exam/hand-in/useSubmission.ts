import { useRef } from 'react';
import { delay } from '@/shared/time';
import { generateStringQrcode } from '@/store/answers/qrString';
import { type ExamAnswerCache, recordOf } from '@/store/answers/records';
import {
  REFUSED,
  saveUserCacheAnswerAction,
  submitExamTestRequest,
} from '@/store/exam-playing/slice';
import type { ExamSubmitBody } from '@/store/exam-playing/types';
import { useAppStore } from '@/store/hooks';
import type { RootState } from '@/store/registry';
import { dispatchSync } from '@/store/request/dispatchSync';
import { TestStatus } from '@/store/school-exam/status';
import type { ExamTestInfo } from '@/store/school-exam/types';
import { trackExamApl } from '@/store/tracking/api';
import type { ExamAction } from '@/store/tracking/examEvents';
import { schoolExamTracker } from '@/store/tracking/schoolExamTracker';
import { tryAskExamInfo } from '../tryAskExamInfo';

/**
 * What became of a try: the server has the test; nobody knows, so it counts as unsent; it was refused
 * in words that the pupil has read; or refused because the test is closed already.
 */
export type Outcome = 'accepted' | 'unsent' | 'refused' | 'closed';

const OPEN: unknown[] = [undefined, TestStatus.Todo, TestStatus.Doing];
/** A teacher can lock a test as well, and the clock can end one without answers. */
const HANDED_IN: unknown[] = [
  TestStatus.Finish,
  TestStatus.CheckPoint,
  TestStatus.PendingCheckPointEssay,
  TestStatus.PendingFinish,
  TestStatus.CheckTeacher,
];
/** Milliseconds until the test sets out, whether or not the server has told if it is still open. */
const HEAD_START = 1_000;

const bodyOf = (
  info: ExamTestInfo,
  { userAnswer, encrypt }: RootState['examPlaying'],
  now: number,
): ExamSubmitBody => ({
  testId: info.testId,
  logId: info.logId,
  idFile: info.idFile,
  data: userAnswer,
  encrypt,
  typeMarkingTest: info.typeMarking,
  encryptUser: '',
  totalDuration: Math.floor(now / 1000 - info.serverTime),
  totalCorrect: 0,
  totalIncorrect: 0,
  totalScore: 0,
  totalSkip: 0,
});

/** Hands the test on screen in, by the exam's clock, and keeps the device's record of it. */
export const useSubmission = (now: () => number) => {
  const store = useAppStore();
  /** The answers that set out last while the test was surely open: once it is in, it can be by them. */
  const sentWhileOpen = useRef<string>(undefined);

  const track = (event: ExamAction) =>
    void schoolExamTracker.trackWithProperties('SchoolExam', event, store.dispatch);

  /** Only for an attempt that this device knows. */
  const keep = (
    info: ExamTestInfo,
    data: ExamAnswerCache['data'],
    changes: Pick<ExamAnswerCache, 'isDone' | 'endTime'>,
  ): ExamAnswerCache | undefined => {
    const { examPlaying, user } = store.getState();
    const known = recordOf(examPlaying.answerCaches, info);
    if (!known) return undefined;
    const now = Date.now();
    const record = {
      logId: info.logId,
      timeUpdate: now,
      name: info.title || 'No Title',
      data,
      userId: user.userJwt?.userId,
      userName: user.userJwt?.userName || 'Unknown User',
      testId: info.testId,
      startTime: known.startTime,
      submitTime: now,
      ...changes,
    };
    store.dispatch(saveUserCacheAnswerAction(record));
    return record;
  };

  return {
    noteTimeOver(): void {
      const { examTestInfo, userAnswer } = store.getState().examPlaying;
      if (examTestInfo) keep(examTestInfo, userAnswer, { isDone: false, endTime: Date.now() });
    },

    /** The answers as the text of the proof. */
    proof(): string {
      const { examTestInfo, listQuestion, userAnswer } = store.getState().examPlaying;
      const text =
        examTestInfo && generateStringQrcode(examTestInfo.logId, listQuestion, userAnswer);
      return text || 'Unknow';
    },

    /** Whether the test may still be answered, unless the server says otherwise. */
    async isOpen(): Promise<boolean> {
      const { auth, examPlaying } = store.getState();
      const { testId = '' } = examPlaying.examTestInfo ?? {};
      return OPEN.includes((await tryAskExamInfo(auth.token, testId))?.status);
    },

    /** Goes on to its end even if the player is closed meanwhile. */
    async submit(): Promise<Outcome> {
      const { auth, examPlaying } = store.getState();
      const { examTestInfo: info } = examPlaying;
      if (!info) throw new Error('Not open');
      const { testId } = info;
      const body = bodyOf(info, examPlaying, now());
      const isInTime = () => now() < info.endTime * 1000;
      // Another device may have been quicker: what is in then isn't this.
      const before = isInTime() ? tryAskExamInfo(auth.token, testId) : undefined;
      await Promise.race([before, delay(HEAD_START)]);

      const failure = await dispatchSync(store.dispatch, submitExamTestRequest, {
        token: auth.token,
        body,
      }).then(
        () => undefined,
        (reason: unknown) => String(reason),
      );
      let isAccepted = failure === undefined;
      if (failure !== undefined) {
        track({
          action: 'KHONG_NOP_DUOC_BAI',
          testId,
          localTime: new Date(),
          message: failure,
          data: JSON.stringify(body),
        });
        // The reply may have been lost.
        const status = (await tryAskExamInfo(auth.token, testId))?.status;
        if (failure === REFUSED) return OPEN.includes(status) ? 'refused' : 'closed';
        const earlier = await before;
        const answers = JSON.stringify(body.data);
        if (earlier && OPEN.includes(earlier.status)) sentWhileOpen.current = answers;
        const isOurs = sentWhileOpen.current === answers && HANDED_IN.includes(status);
        // Once the time is over the server may have closed the test by itself, without these answers.
        isAccepted = isOurs && isInTime();
      }
      if (isAccepted) track({ action: 'DONE', testId });
      const record = keep(info, body.data, { isDone: isAccepted });
      if (record) void trackExamApl(record).catch(() => {});
      return isAccepted ? 'accepted' : 'unsent';
    },
  };
};
