import { useEffect, useReducer, useRef, useState } from 'react';
import { useOnLeave } from '@/shared/hooks/useOnLeave';
import { useScreenNavigation } from '@/shared/navigation/screen';
import { useAppStore } from '@/store/hooks';
import { spokenAnswerAccepted } from '@/store/ielts-practice/slice';
import { createSpokenAnswers } from './spokenAnswers';

type Part = { practiceId: string; partIndex: number };

/** `stepId`: of the question that the pupil looks at. */
export const useSpokenAnswers = ({ practiceId, partIndex }: Part, stepId: string | undefined) => {
  const navigation = useScreenNavigation();
  const store = useAppStore();
  const [, redraw] = useReducer((round: number) => round + 1, 0);
  const seen = useRef<string>(undefined);
  const [answers] = useState(() =>
    createSpokenAnswers({
      practiceId,
      partIndex,
      token: () => store.getState().auth.token,
      isSeen: (about = seen.current) =>
        about !== undefined && about === seen.current && navigation.isFocused(),
      onChange: redraw,
      onAccepted: accepted => store.dispatch(spokenAnswerAccepted(accepted)),
    }),
  );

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
