/**
 * Both IELTS players. Await `flush` before a part, the player or the app is left: it brings in what is
 * being typed. Nobody leaves while work is handed in, or the list would begin accepted work anew. The
 * end of the time only tells; the pupil hands in.
 */
import { usePreventRemove } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { Keyboard } from 'react-native';
import { showAlert } from '@/platform/alert';
import { onAppStateChange } from '@/platform/app-state';
import { useBackButton } from '@/shared/hooks/useBackButton';
import { useSteady } from '@/shared/hooks/useSteady';
import type { ScreenNavigation } from '@/shared/navigation/screen';
import { NoLookError } from '@/store/answers/answerKeeper';
import { useAppStore } from '@/store/hooks';
import type { Answer, IeltsStepAnswer } from '@/store/ielts-practice/types';
import type { SectionViewHandle } from './SectionView';
import type { IeltsWork } from './section';
import { useIeltsAnswers } from './useIeltsAnswers';

type Player = {
  navigation: ScreenNavigation;
  /** None where nothing is kept. */
  work: IeltsWork | undefined;
  listsAll: boolean;
  renew: () => Promise<IeltsWork>;
  /** Hands the answers in. */
  submit: (answers: readonly IeltsStepAnswer[], token: string) => Promise<Answer>;
  onAccepted: () => void;
};

const UNCHECKED = 'We could not check your saved answers. Please check your connection.';

/** What both players do alike: nothing typed is lost when they are left, and handing in tells how it went. */
export const usePlayer = ({ navigation, submit, onAccepted, ...options }: Player) => {
  const store = useAppStore();
  const view = useRef<SectionViewHandle>(null);
  /** Nothing may be answered then: it would not go along, and be forgotten with the rest. */
  const [isBusy, setBusy] = useState(false);
  /** From the press until it failed: what was accepted isn't handed in again. */
  const isHandingIn = useRef(false);
  const isAccepted = useRef(false);
  const flush = async () => {
    await view.current?.flush();
  };
  const answers = useIeltsAnswers(options.work, { ...options, flush });
  const flushNow = useSteady(flush);
  useEffect(() => {
    const stops = [
      onAppStateChange(state => {
        if (state === 'background') flushNow();
        // A glance at an iPhone's messages or settings.
        else if (state === 'inactive') void view.current?.flush({ keepsSheet: true });
      }),
      // A swipe takes the screen away without asking: while it moves, its page can still report.
      navigation.addListener('transitionStart', ({ data }) => {
        if (data.closing) flushNow();
      }),
    ];
    return () => {
      for (const stop of stops) stop();
    };
  }, [navigation, flushNow]);

  const leave = async () => {
    await flush();
    // The second of two taps would leave the screen below.
    if (navigation.isFocused()) navigation.goBack();
  };
  useBackButton(() => void leave());
  // The list would still offer to continue what the server accepts a moment later, and begin it anew.
  usePreventRemove(isBusy, ({ data }) => {
    if (isAccepted.current) navigation.dispatch(data.action);
  });

  const handIn = async (withoutLook = false): Promise<void> => {
    if (isHandingIn.current) return;
    isHandingIn.current = true;
    setBusy(true);
    // An essay could be typed on under the spinner.
    Keyboard.dismiss();
    const pupilOf = () => store.getState().user.userJwt?.userId;
    const pupil = pupilOf();
    let refusal: string | undefined;
    try {
      await flush();
      const list = await answers.gather(withoutLook);
      if (pupilOf() !== pupil) return;
      const reply = await submit(list, store.getState().auth.token);
      if (reply?.status !== 1) {
        // A gateway that is down answers in its own words.
        refusal = reply && reply.status < 500 ? reply.message : undefined;
        throw new Error(refusal);
      }
      isAccepted.current = true;
      void answers.forget();
      onAccepted();
    } catch (error) {
      isHandingIn.current = false;
      setBusy(false);
      if (error instanceof NoLookError)
        return showAlert('Notice', UNCHECKED, [
          { text: 'Cancel', style: 'cancel' },
          { text: 'Submit anyway', onPress: () => void handIn(true) },
          { text: 'Try again', onPress: () => void handIn() },
        ]);
      showAlert(
        'Notice',
        refusal ||
          'We could not confirm that your work was submitted. Your answers are kept. Please try again. If this happens again, try another network.',
      );
    }
  };

  /** Steps back, at the latest when the pupil sees this screen again. */
  const close = () => {
    if (navigation.isFocused()) return navigation.goBack();
    const stop = navigation.addListener('focus', () => {
      stop();
      navigation.goBack();
    });
  };

  return { view, answers, isBusy, leave, handIn, close };
};
