import { useEffect, useRef, useState } from 'react';
import { showAlert } from '@/platform/alert';
import { onAppStateChange } from '@/platform/app-state';
import { useBackButton } from '@/shared/hooks/useBackButton';
import { useSteady } from '@/shared/hooks/useSteady';
import type { ScreenNavigation } from '@/shared/navigation/screen';
import { useAppStore } from '@/store/hooks';
import type { Answer, IeltsStepAnswer } from '@/store/ielts-practice/types';
import type { SectionViewHandle } from './SectionView';
import type { IeltsAnswers } from './useIeltsAnswers';

type Player = {
  navigation: ScreenNavigation;
  answers: IeltsAnswers;
  /** Hands the answers in. */
  submit: (answers: IeltsStepAnswer[], token: string) => Promise<Answer>;
  onAccepted: () => void;
};

/** What both players do alike: nothing typed is lost when they are left, and handing in tells how it went. */
export const usePlayer = ({ navigation, answers, submit, onAccepted }: Player) => {
  const store = useAppStore();
  const view = useRef<SectionViewHandle>(null);
  const [isBusy, setBusy] = useState(false);
  const busy = useRef(false);
  const flush = useSteady(async () => {
    await view.current?.flush();
  });
  useEffect(
    () =>
      onAppStateChange(state => {
        if (state !== 'active') void flush();
      }),
    [flush],
  );

  const leave = async () => {
    if (busy.current) return;
    await flush();
    if (navigation.isFocused()) navigation.goBack();
  };
  useBackButton(() => void leave());

  const handIn = async () => {
    if (busy.current) return;
    busy.current = true;
    setBusy(true);
    // Of whoever has done the work, whoever has signed in by then.
    const { token } = store.getState().auth;
    try {
      await flush();
      const reply = await submit(await answers.settle(), token);
      if (reply?.status !== 1) throw new Error(reply?.message);
      void answers.forget();
      onAccepted();
    } catch {
      showAlert(
        'Notice',
        'Your work has not been submitted. Your answers are kept on this device. Please try again.',
      );
      busy.current = false;
    } finally {
      setBusy(false);
    }
  };

  return { view, isBusy, leave, handIn };
};
