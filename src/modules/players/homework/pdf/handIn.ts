import { useRef, useState } from 'react';
import { handInOf, noteEnd } from '@/components/common/assignments/lostHandIns';
import {
  tellNotHandedIn,
  UNSENT_ANSWERS,
  useHandIn,
} from '@/components/common/assignments/useHandIn';
import { platformName } from '@/platform/device-info';
import { ERROR_TEXT } from '@/shared/alerts';
import type { HomeworkItem } from '@/shared/navigation/routes';
import { delay } from '@/shared/time';
import { useAppDispatch, useAppSelector, useAppStore } from '@/store/hooks';
import { getVersionName } from '@/store/http/headers';
import { dispatchSync } from '@/store/request/dispatchSync';
import { submitAnswerToQEL, submitV2Assignment } from '@/store/school-online/api';
import { actionSubmitV2Assignment } from '@/store/school-online/slice';
import { settleAnswers } from '../../shared/settleAnswers';
import type { AskMissing } from '../../shared/useMissing';
import type { Form } from './forms';
import type { useSheetAnswers } from './useSheetAnswers';
import type { useSheetLoad } from './useSheetLoad';

/** An iPhone shows no alert while a dialog is still leaving. */
export const AFTER_DIALOG = 350;

type Events = {
  /** The pause panel and whatever else is open must go. */
  close: () => void;
  /** The server has the homework, maybe without the last changes. */
  onDone: (isWhole: boolean) => void;
  leave: () => void;
  isTimeOver: () => boolean;
  askMissing: AskMissing;
};

export const useSheetHandIn = (
  item: HomeworkItem,
  { handsInByWorker }: Form,
  { doing, keeper, files, open }: ReturnType<typeof useSheetLoad>,
  answers: ReturnType<typeof useSheetAnswers>,
  { close, onDone, leave, isTimeOver, ...events }: Events,
) => {
  const { assignId, assignmentType, assignmentContentType } = item;
  const dispatch = useAppDispatch();
  const token = useAppSelector(({ auth }) => auth.token);
  const handIn = useHandIn(assignId);
  const [isSubmitting, setSubmitting] = useState(false);
  const running = useRef<Promise<void>>(undefined);
  const store = useAppStore();

  /** What this device and the file hold, for whoever looks into a complaint. */
  const record = async () => {
    const kept = store.getState().pdfAnswersCached.pdfAnswersCached[assignId];
    if (!kept) return;
    await submitAnswerToQEL({
      token,
      assignId,
      mobileAnswer: kept.answers,
      assignName: doing?.name ?? item.title,
      s3Answer: keeper.current?.stored() ?? [],
      mobileQrcode: kept.stringQr,
      platform: platformName,
      version: getVersionName(),
      assignmentType,
      assignmentContentType,
    });
  };

  const closeAll = async () => {
    close();
    await delay(AFTER_DIALOG);
  };
  const tellProblem = async (text = ERROR_TEXT) => {
    await closeAll();
    tellNotHandedIn(text, isTimeOver() ? { retry: submit, leave } : undefined);
  };
  const askMissing: AskMissing = async (...missing) => {
    await closeAll();
    return events.askMissing(...missing);
  };

  const hasPhotos = async () => {
    const isFinished = await answers.settle();
    return ((await files.current?.settle()) ?? true) && isFinished;
  };
  const bringPhotos = async () => {
    const isFinished = await answers.finish();
    return ((await files.current?.arrive()) ?? true) && isFinished;
  };

  const work = async () => {
    // An earlier visit may have left answers on this device, which only the keeper knows.
    if (!keeper.current) await open().catch(() => undefined);
    const key = doing?.logId || assignId;
    const stored = keeper.current?.stored() ?? [];
    answers.flush();
    // Photos and answers are no part of `handIn`: there a server that closed the homework by itself
    // counts as a yes.
    if (!(await hasPhotos()) && !(await askMissing('photos', bringPhotos))) return;
    let isSettled = false;
    let isWhole = false;
    try {
      if (!keeper.current) throw new Error(UNSENT_ANSWERS);
      // For disputes: it goes out whatever becomes of the homework.
      const mayHandIn = await settleAnswers(keeper.current, askMissing).finally(() => {
        if (isTimeOver()) noteEnd(key, stored);
        void record().catch(() => undefined);
      });
      if (!mayHandIn) return;
      isSettled = true;
      const sending = handInOf(key, keeper.current.answers());
      const problem = await handIn(sender =>
        sending.send(() =>
          handsInByWorker
            ? dispatchSync(dispatch, actionSubmitV2Assignment, { token: sender, assignId })
            : submitV2Assignment({ token: sender, assignId }),
        ),
      );
      if (problem) return tellProblem(problem);
      isWhole = sending.isWhole(isTimeOver());
    } catch {
      return tellProblem(isSettled ? ERROR_TEXT : UNSENT_ANSWERS);
    }
    files.current?.forget();
    await keeper.current?.forget().catch(() => undefined);
    close();
    onDone(isWhole);
  };

  /** One at a time, however often the button is pressed. */
  const submit = (): Promise<void> => {
    running.current ??= (async () => {
      setSubmitting(true);
      try {
        await work().catch(() => tellProblem());
      } finally {
        running.current = undefined;
        setSubmitting(false);
      }
    })();
    return running.current;
  };
  return { isSubmitting, submit };
};
