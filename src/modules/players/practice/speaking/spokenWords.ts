import type { AnswerResult } from '@/store/practice-playing/types';
import type { SpokenWord } from './PronunciationResultModal';

/** The words of the last utterance that the server marked. */
export const spokenWords = (result: AnswerResult | null): SpokenWord[] | undefined => {
  try {
    return JSON.parse(result?.speaking?.payload ?? '{}').utterance?.at(-1)?.words;
  } catch {
    return undefined;
  }
};
