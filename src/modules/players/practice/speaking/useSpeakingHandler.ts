import { type RefObject, useEffect, useRef, useState } from 'react';
import { ButtonStatus } from '@/shared/constants/playerEnums';
import { useAppSelector, useAppStore } from '@/store/hooks';
import type { QuestionPageHandle } from '../../shared/QuestionWebView';
import { useCustomeApi } from '../../shared/useCustomeApi';
import { createSpokenAnswers, type Surroundings } from './spokenAnswers';
import { useMicrophonePrompt } from './useMicrophonePrompt';

type Options = Pick<Surroundings, 'sendAndShowResult' | 'buttonStatus' | 'onNoRecording'> & {
  webViewRef: RefObject<QuestionPageHandle | null>;
};

/** Owns the microphone of a practice: recording, playback, upload, and the spoken answer. */
export const useSpeakingHandler = (options: Options) => {
  const store = useAppStore();
  const stepId = useAppSelector(state => state.practicePlaying.currentQuestion?.stepId);
  const { uploadImage } = useCustomeApi();
  const promptForMicrophone = useMicrophonePrompt();
  const [isUploading, onUploading] = useState(false);

  const surroundings = { ...options, store, uploadImage, promptForMicrophone, onUploading };
  const latest = useRef<Surroundings>(surroundings);
  useEffect(() => {
    latest.current = surroundings;
  });
  const [answers] = useState(() => createSpokenAnswers(() => latest.current));

  const { buttonStatus } = options;
  const isAnswered = buttonStatus === ButtonStatus.Continue || buttonStatus === ButtonStatus.Finish;
  // biome-ignore lint/correctness/useExhaustiveDependencies: each question ends what ran before it.
  useEffect(() => answers.rest, [answers, stepId, isAnswered]);

  return { handleSpeakingMessage: answers.handle, isUploading };
};
