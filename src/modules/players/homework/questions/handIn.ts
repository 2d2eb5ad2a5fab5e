import { type RefObject, useState } from 'react';
import { handInOf, noteEnd } from '@/components/common/assignments/lostHandIns';
import { useHandIn } from '@/components/common/assignments/useHandIn';
import type { TypeApp } from '@/shared/constants/playerEnums';
import type { AnswerKeeper } from '@/store/answers/answerKeeper';
import { submitAssigmentDoneRequest } from '@/store/assigment-playing/slice';
import type { AssigmentUserAnswer } from '@/store/assigment-playing/types';
import { useAppStore, useSenderToken } from '@/store/hooks';
import { useAsk } from '../../shared/playerHooks';
import type { QuestionPageHandle } from '../../shared/QuestionWebView';
import { settleAnswers } from '../../shared/settleAnswers';
import type { AskMissing } from '../../shared/useMissing';
import type { HomeworkOutcome } from './ConfirmModal';
import { reportDone } from './reportDone';
import type { useEssayPictures } from './useEssayPictures';

interface Options {
  assignId: string;
  typeApp: TypeApp;
  page: RefObject<QuestionPageHandle | null>;
  keeper: RefObject<AnswerKeeper<AssigmentUserAnswer> | undefined>;
  isLeft: RefObject<boolean>;
  pictures: ReturnType<typeof useEssayPictures>;
  /** Shows as answered what has arrived. */
  showStored: () => void;
}

export const useHomeworkHandIn = (options: Options) => {
  const { assignId, typeApp, page, keeper, isLeft, pictures, showStored } = options;
  const store = useAppStore();
  const ask = useAsk();
  const sendOff = useHandIn(assignId);
  const token = useSenderToken();
  const [isOnItsWay, setOnItsWay] = useState(false);

  /**
   * Hands in once every answer has arrived, if the pupil still wants it then. Rejects when it can't be
   * done now.
   */
  const handIn = async (
    isWanted: () => boolean,
    askMissing: AskMissing,
    isTimeOver: () => boolean,
  ): Promise<HomeworkOutcome> => {
    const kept = keeper.current;
    const slice = () => store.getState().assigmentPlaying;
    const logId = String(slice().logId);
    if (!kept) throw new Error('Not open');
    const stored = kept.stored();
    const isReady = (await pictures.settle()) || (await askMissing('photos', pictures.finish));
    if (!isReady || !isWanted()) return 'unwanted';
    await page.current?.flush();
    try {
      if (!(await settleAnswers(kept, askMissing))) return 'unwanted';
    } finally {
      if (isTimeOver()) noteEnd(logId, stored);
      showStored();
      // For disputes: it goes out whatever becomes of the homework. Once that is left, another pupil may
      // have signed in.
      if (isWanted() && !isLeft.current)
        void reportDone(typeApp, assignId, slice(), kept.answers());
    }
    if (!isWanted()) return 'unwanted';
    setOnItsWay(true);
    const work = handInOf(logId, kept.answers());
    const problem = await sendOff(() =>
      work.send(onLost =>
        ask(submitAssigmentDoneRequest, { token: token(), params: { assignId }, onLost }),
      ),
    ).finally(() => setOnItsWay(false));
    if (problem) return { problem };
    const isWhole = work.isWhole(isTimeOver());
    keeper.current = undefined;
    await kept.forget().catch(() => {});
    return isWhole ? 'done' : 'earlier';
  };

  return { handIn, isOnItsWay };
};
