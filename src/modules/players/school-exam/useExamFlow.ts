/**
 * What a pupil does in a school exam. Each answer is kept and stored as soon as its page reports it:
 * - After the end a choice is refused, but a text that was being typed still counts. An end that only a
 *   wrong clock has brought is taken back.
 * - A page is drawn anew when another device has answered its question, or it would report its old texts
 *   over the new ones. It knows only its own photos: those of another device stay.
 * - A choice locks its page until it is stored, but never for long: the clock runs on.
 */
import { type RefObject, useEffect, useRef, useState } from 'react';
import { keepAwake, letSleep } from '@/platform/keep-awake';
import { type Id, isSameId } from '@/shared/ids';
import { delay } from '@/shared/time';
import { type AnswerKeeper, createAnswerKeeper, NoLookError } from '@/store/answers/answerKeeper';
import { getDataFileUserAnswerPayload, recordOf } from '@/store/answers/records';
import { getOptionDataAnswer, type UserAnswerItem } from '@/store/answers/userAnswers';
import { ANSWER_TIMEOUT, examPlayingApi } from '@/store/exam-playing/api';
import * as exam from '@/store/exam-playing/slice';
import type { SchoolQuestion } from '@/store/exam-playing/types';
import { useAppStore } from '@/store/hooks';
import type { ExamTestInfo } from '@/store/school-exam/types';
import { schoolExamTracker } from '@/store/tracking/schoolExamTracker';
import type { QuestionPageCommands, SendAnswerPayload } from '../../question-page';
import type { LoadingOverlayHandle } from '../shared/LogoLoadingOverlay';
import { postTo, useAsk, useOwnSlice } from '../shared/playerHooks';
import type { QuestionPageHandle } from '../shared/QuestionWebView';
import { useAnswerRoad } from '../shared/useAnswerRoad';
import type { AskMissing } from '../shared/useMissing';
import { useOpening } from '../shared/useOpening';
import { useExamClock } from './useExamClock';
import { useFileAnswers } from './useFileAnswers';

const AWAKE = 'school exam';
/** Milliseconds. */
const LONGEST_SETTLE = 15_000;
/** Until other clocks are asked again, while none has answered. */
const ASK_AGAIN = 10_000;

type Asked = Pick<SchoolQuestion, 'stepId' | 'stepIndex'>;

interface Options {
  testId: string;
  page: RefObject<QuestionPageHandle | null>;
  overlay: RefObject<LoadingOverlayHandle | null>;
  /** The test is there: a watched pupil has to be told. */
  onInfo: (info: ExamTestInfo) => void;
  /** Offers to hand the test in; what was being typed has been kept. */
  offer: (opening: { isTimeEnd: boolean }) => void;
  /** Takes that offer back: there is time left. */
  withdraw: () => void;
}

export const useExamFlow = (options: Options) => {
  const { testId, page, overlay, onInfo, offer, withdraw } = options;
  const store = useAppStore();
  const ask = useAsk();
  useOwnSlice('examPlaying', exam.resetSchoolCoreAction);
  const opening = useOpening(overlay);
  const post = postTo(page);
  const clock = useExamClock(testId);

  /** The keeper also once the player is closed: a photo may still arrive. */
  const attempt = useRef<AnswerKeeper<UserAnswerItem>>(undefined);
  const [isOpen, setOpen] = useState(false);
  const [sending, setSending] = useState(0);
  const [isAccepted, setAccepted] = useState(false);
  /** The last report of what was being typed has been heard. */
  const isClosed = useRef(false);
  /** Answers that came after the end, should that be taken back: their page shows them. */
  const late = useRef<(() => unknown)[]>([]);
  /** The answer file has been read, or there was none. */
  const isRead = useRef(false);
  /** Photos and recordings that the page on screen shows. */
  const shownFiles = useRef<string[]>([]);
  /** The question whose text has been tracked: it is reported every ten seconds. */
  const trackedText = useRef<Id>(undefined);

  const { keeper, isLeft, noteAnswer, handOver, readAgain, goTo } = useAnswerRoad<UserAnswerItem>({
    page,
    opening,
    open: () => open(),
    leaveQuestion: async () => {
      void files.endRecording(hearEnd);
      await page.current?.flush();
    },
    show: stepId => show(stepId),
    shown: () => slice().currentQuestion?.stepId,
    onSent: () => showAnswers(),
    onRead: state => {
      isRead.current ||= state === 'list';
      showAnswers();
    },
  });
  useEffect(() => {
    void keepAwake(AWAKE);
    return () => {
      keeper.current = undefined;
      void letSleep(AWAKE);
    };
  }, [keeper]);

  const token = () => store.getState().auth.token;
  const slice = () => store.getState().examPlaying;
  /** Its page must not show that it records. */
  const hearEnd = (asked: Asked) => tell(asked, 'StopAudio', null);
  const isOnScreen = ({ stepId }: Asked) =>
    Boolean(keeper.current) && isSameId(slice().currentQuestion?.stepId, stepId);
  /** The page of another question must not hear of this one. */
  const tell = <Key extends keyof QuestionPageCommands>(
    asked: Asked,
    key: Key,
    value: QuestionPageCommands[Key],
  ) => {
    if (isOnScreen(asked)) post(key, value);
  };
  const filesOf = (stepId: Id) => attempt.current?.of(stepId)?.imageAnswer ?? [];

  /** Tells whether there is time left after all. */
  const takeEndBack = async () => {
    if (await clock.isSurelyOver()) return false;
    if (isClosed.current && keeper.current) {
      isClosed.current = false;
      void keepAwake(AWAKE);
      withdraw();
    }
    for (const takeIt of late.current.splice(0)) takeIt();
    return true;
  };
  const end = async () => {
    if (!keeper.current || !(await clock.isSurelyOver())) return;
    void letSleep(AWAKE);
    void files.endRecording(hearEnd);
    await page.current?.flush();
    isClosed.current = true;
    if (keeper.current) offer({ isTimeEnd: true });
    while (keeper.current && clock.isDoubtful()) {
      await delay(ASK_AGAIN);
      if (await takeEndBack()) return;
    }
  };
  const refuses = () => {
    if (!clock.isOver()) return false;
    void end();
    return true;
  };

  /** Brings in what other devices have added. */
  const showAnswers = () => {
    if (!keeper.current) return;
    const answers = { userAnswerLocal: keeper.current.answers(), userAnswerS3: [] };
    store.dispatch(exam.updateUserAnswersWithLatestAction(answers));
  };

  /** The strip runs for as long as the work takes. */
  const during = async <Result>(work: Promise<Result>): Promise<Result> => {
    setSending(count => count + 1);
    try {
      return await work;
    } finally {
      setSending(count => count - 1);
    }
  };

  const put = async (answer: UserAnswerItem) => {
    const kept = attempt.current;
    if (!kept) return;
    noteAnswer(answer.stepId);
    const trouble = await kept.put(answer);
    if (kept === keeper.current) showAnswers();
    if (trouble) throw trouble;
  };

  const unlock = (asked: Asked) => tell(asked, 'LockAnswer', false);
  /** Never for long: the clock of an exam runs on, and the answer is safe on this device. */
  const hold = async (asked: Asked, work: Promise<unknown>) => {
    tell(asked, 'LockAnswer', true);
    await Promise.race([work.catch(() => {}), delay(ANSWER_TIMEOUT)]);
    unlock(asked);
  };

  const track = ({ stepId, stepIndex }: Asked, optionId?: Id[]) =>
    void schoolExamTracker.trackWithProperties(
      'SchoolExam',
      {
        action: 'ANSWER',
        testId: slice().examTestInfo?.testId,
        questionId: stepId,
        questionIndex: stepIndex + 1,
        timeNow: Date.now() / 1000,
        ...(optionId && { optionId: optionId.join(',') }),
      },
      store.dispatch,
    );

  const files = useFileAnswers({
    refuses,
    hold: (asked, work) => {
      track(asked);
      return hold(asked, during(work));
    },
    unlock,
    add: (asked, urlFile) => {
      const { stepId } = asked;
      if (isOnScreen(asked)) {
        shownFiles.current = [...shownFiles.current, urlFile];
        post('ShowImageAnswer', { stepId, urlFile });
      }
      return put(getOptionDataAnswer({ stepId, imageAnswer: [...filesOf(stepId), urlFile] }));
    },
  });

  const takeAnswer = async (news: SendAnswerPayload | undefined, asked: SchoolQuestion) => {
    if (!news || !keeper.current) return;
    const { dataOptionId, dataOptionText, imageAnswer } = news;
    // A choice comes too late. A text may have been typed before, and is reported only now.
    if (refuses() && (isClosed.current || !dataOptionText) && (await clock.isSurelyOver()))
      return void late.current.push(() => takeAnswer(news, asked));
    const { stepId } = asked;
    const answer = getOptionDataAnswer({ stepId, dataOptionId, dataOptionText, imageAnswer });
    const isText = !dataOptionId && !imageAnswer;
    if (!isText || trackedText.current !== stepId) track(asked, dataOptionId);
    if (isText) trackedText.current = stepId;
    const storing = put(answer).catch(() => {});
    const stored = isText ? storing : during(storing);
    // While a text is being stored, the pupil may already fill the next gap.
    if (!dataOptionId) return;
    await hold(asked, stored);
    tell(asked, 'ShowAnswerSchool', answer);
  };

  /** The page takes one away, and knows no newer ones: not another device's, nor one that just came. */
  const removeFile = (
    left: { dataOptionText: (string | null)[]; imageAnswer: string[] } | undefined,
    asked: SchoolQuestion,
  ) => {
    if (!left) return;
    const removed = shownFiles.current.find(file => !left.imageAnswer.includes(file));
    const others = (files: string[]) => files.filter(file => file !== removed);
    shownFiles.current = others(shownFiles.current);
    const imageAnswer = others(filesOf(asked.stepId));
    void takeAnswer({ ...left, imageAnswer }, asked);
  };

  const show = (stepId: Id) => {
    showAnswers();
    shownFiles.current = filesOf(stepId);
    trackedText.current = undefined;
    store.dispatch(exam.setCurrentQsSchoolAction({ stepId }));
  };

  const keeperOf = (info: ExamTestInfo) => {
    const { userId, userName } = store.getState().user.userJwt ?? {};
    const { logId } = info;
    const renew = async () => {
      const now = await examPlayingApi.getExamTestInfo({ token: token(), testId });
      // Somebody else may have signed in.
      if (!isSameId(now.logId, logId)) throw new Error('Another attempt');
      return { read: now.fileAnswerUser, write: now.preSignedUrlAnswerUser };
    };
    return createAnswerKeeper<UserAnswerItem>({
      userId: userId ?? '',
      attempt: logId,
      times: 'all',
      file: {
        read: info.fileAnswerUser,
        write: info.preSignedUrlAnswerUser,
        timeout: ANSWER_TIMEOUT,
        renew,
        form: answers => getDataFileUserAnswerPayload(info, answers).body,
      },
      record: data => {
        const known = recordOf(slice().answerCaches, info);
        store.dispatch(
          exam.saveUserCacheAnswerAction({
            logId,
            timeUpdate: Date.now(),
            name: info.title || 'No Title',
            data,
            userId,
            userName: userName || 'Unknown User',
            testId,
            isDone: known?.isDone ?? false,
            startTime: known?.startTime,
            endTime: known?.endTime,
            submitTime: known?.submitTime,
          }),
        );
      },
    });
  };

  /** Stores what is left, and brings in what other devices have added. Tells whether that is known. */
  const readToHandIn = async (): Promise<boolean> => {
    const bring = () => keeper.current?.settle();
    try {
      // One broken reply must not cost what another device has added.
      await bring()?.catch(bring);
      isRead.current = true;
    } catch (error) {
      isRead.current ||= error instanceof NoLookError;
    }
    return isRead.current;
  };

  const open = async () => {
    const info = await ask(exam.getExamTestInfoRequest, { token: token(), testId });
    clock.hear(info.serverTime);
    onInfo(info);
    const found = keeperOf(info);
    // With the limit of a write: without the file the pupil begins with what this device knows.
    const reading = found.refresh();
    await ask(exam.getQuestionDoingRequest, { token: token(), urlDoing: info.urlDoing });
    const { state } = await reading;
    if (isLeft.current) return;
    keeper.current = found;
    attempt.current = found;
    isRead.current = state === 'list';
    const [first] = slice().listQuestion;
    if (first) {
      show(first.stepId);
      opening.reveal(opening.endFirstLoad, false);
    } else opening.endFirstLoad();
    if (!isRead.current) void readAgain(found.open());
    setOpen(true);
    files.open(`${store.getState().user.userJwt?.userId}/${info.logId}`);
  };

  return {
    isOpen,
    isFirstLoad: opening.isFirstLoad,
    isSending: sending > 0,
    isAccepted,
    retry: opening.retry,
    now: clock.now,
    post,
    tell,
    goTo,
    end,
    offerSubmission: async () => {
      // Without its questions the test would be handed in empty.
      if (!keeper.current) return;
      await page.current?.flush();
      if (!refuses()) offer({ isTimeEnd: false });
    },
    /** Before the player is left. */
    handOver: async () => {
      await during(files.finish(hearEnd));
      await handOver();
    },
    takeAnswer,
    removeFile,
    refuses,
    files,
    /** The answer as it is by now, for a page that the phone has ended. */
    answerTo: ({ stepId }: SchoolQuestion) => {
      const answer = keeper.current?.of(stepId);
      shownFiles.current = filesOf(stepId);
      return {
        userOptionId: answer?.dataOptionId ?? [],
        userOptionText: answer?.dataOptionText ?? [],
        imageAnswer: shownFiles.current,
      };
    },
    /** Before handing in. Resolves with whether to: where something is missing, the pupil decides. */
    settle: async (askMissing: AskMissing): Promise<boolean> => {
      // Nobody may hand in by a wrong clock.
      const hasTime = isClosed.current && clock.isDoubtful() && takeEndBack();
      await page.current?.flush();
      if (!(await files.settle(hearEnd)) && !(await askMissing('files', files.arrive)))
        return false;
      // The answers themselves are handed in: the file only tells what other devices have added.
      await Promise.race([readToHandIn(), delay(LONGEST_SETTLE)]);
      showAnswers();
      if (await hasTime) return false;
      const mayHandIn = isRead.current || (await askMissing('earlier', readToHandIn));
      showAnswers();
      return mayHandIn;
    },
    accept: () => {
      const kept = keeper.current;
      keeper.current = undefined;
      attempt.current = undefined;
      setAccepted(true);
      files.forget();
      void letSleep(AWAKE);
      void kept?.forget().catch(() => {});
    },
  };
};
