/*
 * Describes a spoken result as words made up of phonemes, and the handle that shows or hides it;
 * the component itself draws nothing.
 */
import type { Ref } from 'react';

export type SpokenPhoneme = { text: string; ipa: string; decision: string };
export type SpokenWord = { text: string; ipa: string; phonemes: SpokenPhoneme[] };

export type PronunciationResultModalHandle = {
  /** The position as the page wrote it. */
  onShow(words: SpokenWord[], index: number | string): void;
  onHide(): void;
};

type Props = { ref?: Ref<PronunciationResultModalHandle> };

export const PronunciationResultModal = (_props: Props) => null;
