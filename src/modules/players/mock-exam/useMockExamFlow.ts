/**
 * What a pupil does in a mock exam. There is no answer file: the answers wait on the device until
 * "Nộp bài" hands all of them in.
 * - The clock runs from the first start, by the device's time. Where that was set meanwhile, the end of
 *   the time is taken back.
 * - A photo that the server hasn't got stands below its question, and locks nothing.
 * - A reply with `status` 0 and a reason is a refusal, whatever its HTTP status.
 */
import { type RefObject, useEffect, useRef, useState } from 'react';
import { onAppStateChange } from '@/platform/app-state';
import { alertErrApi, alertNetwork } from '@/shared/alerts';
import { TypeAnswer } from '@/shared/constants/playerEnums';
import { isSameId } from '@/shared/ids';
import type { Routes } from '@/shared/navigation/routes';
import { useScreenNavigation } from '@/shared/navigation/screen';
import { useAppStore, useSenderToken } from '@/store/hooks';
import * as attempt from '@/store/mock-exam/attempt';
import { type ExamPageCommands, type ExamPageEvents, encodeExamCommand } from '../../question-page';
import type {
  MockExamPageQuestion,
  PageHandlers,
  QuestionPageHandle,
} from '../shared/QuestionWebView';
import type { MockExamDialog } from './dialogs';
import { useMockExamHandIn } from './handIn';
import { loadTest, type Test } from './loadTest';
import { useMockExamTimeEnd } from './timeEnd';
import { useKeptAnswers } from './useKeptAnswers';
import { useMockExamPhotos } from './useMockExamPhotos';

/** Milliseconds. */
const LONGEST_DRAWING = 5_000;
const NEXT_LOCKED_FOR = 1_000;

export const useMockExamFlow = (
  { url, testId = '', logId = '', idFile, dataCompetiton, timeBegin }: Routes['ExamOnlinePlaying'],
  page: RefObject<QuestionPageHandle | null>,
) => {
  const navigation = useScreenNavigation();
  const store = useAppStore();
  const token = useSenderToken();
  const [userId] = useState(() => store.getState().user.userJwt?.userId ?? '');
  const { record, put, savedOf } = useKeptAnswers(
    userId,
    dataCompetiton ?? { testId, logId, idFile: idFile || 'string', data: [] },
  );
  const [test, setTest] = useState<Test>();
  const [isShown, setShown] = useState(false);
  const [question, setQuestion] = useState<MockExamPageQuestion>();
  const [isDone, setDone] = useState(false);
  const [isNextLocked, setNextLocked] = useState(false);
  const [dialog, setDialog] = useState<MockExamDialog>();

  const timeEnd = useMockExamTimeEnd({
    userId,
    testId,
    timeBegin,
    duration: test?.duration,
    page,
    offer: () => setDialog('timeUp'),
    withdraw: () => setDialog(now => (now === 'timeUp' ? undefined : now)),
  });

  const current = useRef(question);
  /** What a tap on an option takes back: only what was chosen since the question came, or before a step back. */
  const chosen = useRef<string[]>([]);
  const isMoving = useRef(false);
  const isLeft = useRef(false);
  const nextTimer = useRef<ReturnType<typeof setTimeout>>(undefined);

  const post = <Key extends keyof ExamPageCommands>(key: Key, value: ExamPageCommands[Key]) =>
    page.current?.postMessage(encodeExamCommand(key, value));

  const putPhotos = (stepId: string | number, imageAnswer: string[]) => {
    put(stepId, { imageAnswer });
    if (isSameId(current.current?.stepId, stepId)) post('putImage', imageAnswer);
  };
  const photos = useMockExamPhotos({
    attempt: `${userId}/${record.answers().logId}`,
    add: ({ stepId }, urlFile) => {
      putPhotos(stepId, [...(record.of(stepId)?.imageAnswer ?? []), urlFile]);
      return record.saved();
    },
  });

  const show = (place: number, entries = test?.entries ?? [], isBack = false) => {
    const entry = entries[place];
    if (!entry) return;
    const { stepId, typeAnswer } = entry.dataStandard;
    const saved = savedOf(stepId);
    // A new record each time: the page of an earlier visit may still be there.
    const next = { stepId, typeAnswer, stepIndex: place, index: place + 1, entry, ...saved };
    chosen.current = isBack ? (saved.userOptionId ?? []) : [];
    current.current = next;
    setQuestion(next);
    setDone(false);
  };

  /** What is still being typed belongs to the question that is left. */
  const move = async (step: () => void) => {
    if (isMoving.current) return;
    isMoving.current = true;
    await page.current?.flush();
    isMoving.current = false;
    if (!isLeft.current) step();
  };

  const skip = (direction: 'next' | 'back') => {
    const asked = current.current?.entry.dataStandard;
    if (asked && attempt.isSkippedBy(asked, direction) && !record.of(asked.stepId))
      put(asked.stepId, {}, true);
  };

  const place = question?.stepIndex ?? 0;
  const next = () => {
    if (isNextLocked) return;
    setNextLocked(true);
    nextTimer.current = setTimeout(() => setNextLocked(false), NEXT_LOCKED_FOR);
    void move(() => {
      skip('next');
      if (test && place + 1 < test.entries.length) show(place + 1);
      else setDone(true);
    });
  };
  const back = () =>
    move(() => {
      skip('back');
      show(place - 1, undefined, true);
    });

  const leave = () => {
    if (navigation.isFocused()) navigation.goBack();
  };

  const showResult = () =>
    navigation.replace('ExamOnlineResult', {
      payload: { testId, logId },
      statusbar: 'light-content',
    });

  const handIn = useMockExamHandIn({
    record,
    token,
    page,
    photos,
    timeEnd,
    isTimeEnd: dialog === 'timeUp',
    isLeft,
    setDialog,
    leave,
    showResult,
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: a player opens once.
  useEffect(() => {
    isLeft.current = false;
    let timer: ReturnType<typeof setTimeout>;
    loadTest(url).then(
      found => {
        if (isLeft.current) return;
        if (found.entries.length === 0) return alertErrApi(leave);
        setTest(found);
        show(0, found.entries);
        timer = setTimeout(() => setShown(true), LONGEST_DRAWING);
      },
      () => isLeft.current || alertNetwork(leave),
    );
    // The phone may end an app that waits in the background.
    const stopListening = onAppStateChange(state => {
      if (state === 'background') void page.current?.flush();
    });
    return () => {
      isLeft.current = true;
      clearTimeout(timer);
      clearTimeout(nextTimer.current);
      stopListening();
    };
  }, []);

  const take: typeof put = (...answer) => timeEnd.isClosed() || put(...answer);
  type Handlers = PageHandlers<MockExamPageQuestion, ExamPageEvents>;
  const answers: Handlers = {
    chonseEventTest: (id = '', { entry }) => {
      chosen.current = chosen.current.includes(id) ? [] : [id];
      take(entry.dataStandard.stepId, { dataOptionId: chosen.current });
      post('displayAnswer', chosen.current);
    },
    changeText9: (text = '', { entry }) =>
      take(entry.dataStandard.stepId, { dataOptionText: [text] }),
    selectMulti: (rows, { entry }) => {
      const { stepId, typeAnswer } = entry.dataStandard;
      // The interactions of the youngest send it too, and leave no answer here.
      if (!rows || Number(typeAnswer) !== TypeAnswer.ManyOption) return;
      const dataOptionText = Array.from({ length: rows.count }, (_, row) =>
        String(rows.answers[row] ?? null),
      );
      take(stepId, { dataOptionText });
    },
    myfileImage: (_, { entry }) => photos.choose(entry.dataStandard),
    closeImage: (removed, { entry }) => {
      const { stepId } = entry.dataStandard;
      const imageAnswer = record.of(stepId)?.imageAnswer ?? [];
      // The page hears of it too: one that arrived at that moment has brought this one back there.
      putPhotos(
        stepId,
        imageAnswer.filter((_, photo) => photo !== removed),
      );
    },
  };

  return {
    test,
    isShown,
    reveal: () => setShown(true),
    question,
    place,
    on: answers,
    answerTo: ({ entry }: MockExamPageQuestion) => savedOf(entry.dataStandard.stepId),
    /** Whatever the page tells: the pupil isn't done with the last question yet. */
    resume: () => setDone(false),
    isDone,
    isNextLocked,
    next,
    back,
    jump: (to: number) => move(() => show(to)),
    /** What was typed is among the answers by then. */
    afterFlush: move,
    cells: () =>
      test?.entries.map(({ dataStandard: { stepId } }) => ({
        stepId,
        isAnswered: attempt.isAnswered(record.of(stepId)),
      })) ?? [],
    photos,
    dialog,
    open: (name: 'confirm' | 'pause') => move(() => setDialog(now => now ?? name)),
    /** With the answers on their way, whatever the pupil went on to answer would be lost. */
    close: () => {
      if (!handIn.isSending()) setDialog(now => (now === 'timeUp' ? now : undefined));
    },
    time: {
      duration: test?.duration,
      timeBegin: timeEnd.timeBegin,
      isRunning: dialog !== 'success',
      onEnd: () => handIn.isAccepted() || timeEnd.end(),
      onGoOn: handIn.goOn,
    },
    isTooEarly: timeEnd.isTooEarly,
    isSubmitting: handIn.isSubmitting,
    submit: handIn.submit,
    missing: handIn.missing,
    showResult,
    leave,
  };
};
