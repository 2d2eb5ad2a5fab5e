import type { RefObject } from 'react';
import type { ButtonStatus, SpeakingPractice } from '@/shared/constants/playerEnums';
import type { PracticeAnswerBody, PracticeQuestion } from '@/store/practice-playing/types';
import type { QuestionPageHandle } from '../../shared/QuestionWebView';

type Options = {
  webViewRef: RefObject<QuestionPageHandle | null>;
  /** Sends an answer and shows its result; it handles its own failures. */
  senDataAnswer: (
    payload: { token: string; body: PracticeAnswerBody },
    isStudent: boolean,
  ) => Promise<void>;
  buttonStatus: ButtonStatus | undefined;
};

/** Owns the microphone of a practice: recording, playback, upload, and the spoken answer. */
export const useSpeakingHandler = (_options: Options) => ({
  handleSpeakingMessage: (_key: SpeakingPractice, _question: PracticeQuestion): void => {},
});
