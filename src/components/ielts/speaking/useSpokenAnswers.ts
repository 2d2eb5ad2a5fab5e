/*
 * Ties the recordings of one part to the screen that shows it. The kept answers are opened once. A
 * ref tells them which question is in view, and a recording still running is ended when that
 * question changes or the screen is left. The answers live outside React's state, so `onChange`
 * has to ask for each new drawing.
 */
import { useEffect, useReducer, useRef, useState } from 'react';
import { tryReadClaims } from '@/shared/account/claims';
import { useOnLeave } from '@/shared/hooks/useOnLeave';
import { useScreenNavigation } from '@/shared/navigation/screen';
import { useAppStore } from '@/store/hooks';
import { spokenAnswerAccepted } from '@/store/ielts-practice/slice';
import { openSpokenAnswers } from './spokenAnswers';

type Part = { practiceId: string; partIndex: number };

/** `stepId`: of the question that the pupil looks at. */
export const useSpokenAnswers = ({ practiceId, partIndex }: Part, stepId: string | undefined) => {
  const navigation = useScreenNavigation();
  const store = useAppStore();
  const [, redraw] = useReducer((round: number) => round + 1, 0);
  const seen = useRef<string>(undefined);
  const [answers] = useState(() => {
    const token = () => store.getState().auth.token;
    const pupil = () => tryReadClaims(token())?.userId ?? '';
    const userId = pupil();
    return openSpokenAnswers(
      store,
      userId,
      { practiceId, partIndex },
      {
        token,
        // Called without an id, `about` falls back to the ref: the check is then whether this
        // focused screen shows a question at all.
        isSeen: (about = seen.current) =>
          about !== undefined && about === seen.current && navigation.isFocused(),
        onChange: redraw,
        // The next pupil may have the same question open.
        onAccepted: accepted => {
          if (pupil() === userId) store.dispatch(spokenAnswerAccepted(accepted));
        },
      },
    );
  });

  // The cleanup runs before the effect for the next question, so the old recording is told to end
  // before `seen` names the new one.
  useEffect(() => {
    seen.current = stepId;
    return () => {
      seen.current = undefined;
      answers.rest();
    };
  }, [answers, stepId]);
  useOnLeave(answers.rest);
  return answers;
};
