import { type RefObject, useEffect, useMemo, useState } from 'react';
import { ButtonStatus, type TypeApp } from '@/shared/constants/playerEnums';
import { type Id, isSameId } from '@/shared/ids';
import { noteServerTime } from '@/shared/trustedNow';
import type { AnswerKeeper } from '@/store/answers/answerKeeper';
import * as homework from '@/store/assigment-playing/slice';
import type { AssigmentQuestion, AssigmentUserAnswer } from '@/store/assigment-playing/types';
import { useAppSelector, useAppStore, useSenderToken } from '@/store/hooks';
import type { SendAnswerPayload } from '../../../question-page';
import type { LoadingOverlayHandle } from '../../shared/LogoLoadingOverlay';
import { postTo, useAsk, useOwnSlice } from '../../shared/playerHooks';
import type { QuestionPageHandle } from '../../shared/QuestionWebView';
import type { TimeViewHandle } from '../../shared/TimeView';
import { useAnswerRoad } from '../../shared/useAnswerRoad';
import { useOpening } from '../../shared/useOpening';
import type { ConfirmModalHandle } from './ConfirmModal';
import { useHomeworkHandIn } from './handIn';
import { homeworkKeeper } from './homeworkKeeper';
import { useEssayPictures } from './useEssayPictures';

const REVEAL_AFTER = 600;

interface Options {
  assignId: string;
  typeApp: TypeApp;
  page: RefObject<QuestionPageHandle | null>;
  overlay: RefObject<LoadingOverlayHandle | null>;
  footer: RefObject<TimeViewHandle | null>;
  submission: RefObject<ConfirmModalHandle | null>;
}

/** The road through a homework: all questions are here from the start, and so are the answers. */
export const useAssigmentFlow = (options: Options) => {
  const { assignId, typeApp, page, overlay, footer, submission } = options;
  const store = useAppStore();
  const ask = useAsk();
  const token = useSenderToken();
  useOwnSlice('assigmentPlaying', () => homework.resetHomeWorkAction(null));

  const [buttonStatus, setButton] = useState<ButtonStatus>();
  const opening = useOpening(overlay, REVEAL_AFTER);
  const [isSending, setSending] = useState(false);
  const [answers, setAnswers] = useState<AnswerKeeper<AssigmentUserAnswer>>();
  const [revealed, setRevealed] = useState(0);

  // An app that was ended comes back with the last homework's name.
  useEffect(() => void store.dispatch(homework.resetHomeWorkAction(null)), [store]);
  const { keeper, visit, isLeft, noteAnswer, sendKept, handOver, readAgain, goTo } =
    useAnswerRoad<AssigmentUserAnswer>({
      page,
      opening,
      open: () => open(),
      leaveQuestion: () => {
        setButton(undefined);
        return leave();
      },
      show: stepId => show(stepId, false),
      shown: () => slice().currentQuestion?.stepId,
      onSent: () => showStored(),
      onRead: () => {
        showStored();
        sendKept();
      },
    });

  const leave = async (): Promise<void> => {
    await pictures.settle();
    await handOver();
  };

  const slice = () => store.getState().assigmentPlaying;
  const question = () => (keeper.current ? slice().currentQuestion : null);
  const post = postTo(page);
  const asked = () => ({ token: token(), params: { assignId } });

  const buttonOf = ({ stepId }: AssigmentQuestion) =>
    keeper.current?.isStored(stepId) === false ? ButtonStatus.Answer : ButtonStatus.Skip;

  /** The strip shows as answered what has arrived. */
  const showStored = () => {
    if (keeper.current && !isLeft.current)
      store.dispatch(homework.putSendAnswerS3Success(keeper.current.stored()));
  };

  const show = (stepId: Id, isNext: boolean) => {
    visit.current += 1;
    store.dispatch(homework.getCurrentQuestionAction({ stepId }));
    const reveal = () => {
      opening.endFirstLoad();
      const current = question();
      if (current) setButton(buttonOf(current));
      setRevealed(count => count + 1);
    };
    opening.reveal(reveal, isNext);
  };
  // Only now the footer stands.
  useEffect(() => {
    if (revealed > 0) footer.current?.start();
  }, [revealed, footer]);

  const open = async () => {
    const { data } = await ask(homework.getAssigmentRequest, asked());
    noteServerTime(data.timeServer);
    const found = homeworkKeeper({ store, token, assignId }, data);
    // Without the file the pupil goes on with what this device knows; the rest comes in later.
    const { state } = await found.open();
    if (isLeft.current) return;
    keeper.current = found;
    setAnswers(found);
    store.dispatch(homework.getAnswerUrlPremadeSuccess(found.stored()));
    sendKept();
    const [first] = slice().listQuestion;
    if (first) show(first.stepId, false);
    else opening.endFirstLoad();
    if (state === 'failed') void readAgain(found.open());
  };

  const press = async () => {
    // A question that has just come is not to be skipped by a press meant for the last one.
    if (buttonStatus === undefined) return;
    const visited = visit.current;
    await pictures.settle();
    await page.current?.flush();
    const current = question();
    if (visited !== visit.current || !current || !keeper.current) return;
    const { stepId, stepNextId } = current;
    const isAnswer = buttonStatus === ButtonStatus.Answer || !keeper.current.isStored(stepId);
    if (isAnswer) {
      post('LockAnswer', true);
      setSending(true);
      const trouble = await keeper.current.send();
      setSending(false);
      showStored();
      if (visited !== visit.current) return;
      // The button stays as it is: the next press sends it again.
      if (trouble) return post('LockAnswer', false);
    }
    if (stepNextId) return show(stepNextId, true);
    if (!isAnswer) return;
    post('LockAnswer', false);
    submission.current?.show({ isTimeEnd: false });
  };

  const takeAnswer = (reported: SendAnswerPayload | undefined, answered: AssigmentQuestion) => {
    if (!reported || !keeper.current) return;
    const { dataOptionId, dataOptionText, linkAnswer = '' } = reported;
    const { stepId, stepIndex } = answered;
    const isEmpty = dataOptionId?.length === 0 || dataOptionText?.length === 0;
    // Nothing is no answer; it only takes back what was chosen here and hasn't been sent.
    if (!isEmpty || !keeper.current.isStored(stepId)) {
      noteAnswer(stepId);
      void keeper.current.keep({
        id: stepId,
        ...(dataOptionId && { optionId: dataOptionId }),
        ...(dataOptionText && { optionText: dataOptionText }),
        configId: assignId,
        isSkip: false,
        stepIndex: stepIndex + 1,
        studentDoRight: false,
        linkAnswer,
      });
    }
    if (isSameId(stepId, question()?.stepId))
      setButton(isEmpty ? ButtonStatus.Skip : ButtonStatus.Answer);
  };

  const pictures = useEssayPictures({
    isOnScreen: ({ stepId }) => !isLeft.current && isSameId(stepId, question()?.stepId),
    show: image => post('showImage', { image }),
    answerTo: ({ stepId }) => keeper.current?.of(stepId),
    takeAnswer: (answer, asked) => {
      takeAnswer(answer, asked);
      sendKept();
    },
  });

  const { handIn, isOnItsWay } = useHomeworkHandIn({
    assignId,
    typeApp,
    page,
    keeper,
    isLeft,
    pictures,
    showStored,
  });

  const currentQuestion = useAppSelector(state => state.assigmentPlaying.currentQuestion);
  /** With what was answered here: it may not have reached the file. */
  const shownQuestion = useMemo(() => {
    const answer = currentQuestion && answers?.of(currentQuestion.stepId);
    return answer
      ? {
          ...currentQuestion,
          userOptionId: answer.optionId ?? [],
          userOptionText: answer.optionText ?? [],
          linkAnswer: answer.linkAnswer,
        }
      : currentQuestion;
  }, [answers, currentQuestion]);

  return {
    // After a restart the slice still holds the last homework's.
    question: answers ? shownQuestion : null,
    buttonStatus,
    isFirstLoad: opening.isFirstLoad,
    isSending,
    isOnItsWay,
    post,
    goTo,
    press,
    takeAnswer,
    addPicture: pictures.add,
    handOver,
    leave,
    handIn,
    retry: opening.retry,
  };
};
