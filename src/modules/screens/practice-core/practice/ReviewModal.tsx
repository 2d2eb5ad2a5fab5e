import type { Ref } from 'react';
import type { TypeApp } from '@/shared/constants/playerEnums';
import type { Id } from '../question-page';

/** Empty in editions without this modal. */
export type ReviewModalHandle = {
  /** Fetches the flashcard and shows it. */
  show(flashcardId: Id | undefined): void;
};

export type ReviewModalProps = {
  ref?: Ref<ReviewModalHandle>;
  typeApp: TypeApp;
  /** Of the question on screen. */
  stepId: Id | undefined;
};

export const ReviewModal = (_props: ReviewModalProps) => null;
