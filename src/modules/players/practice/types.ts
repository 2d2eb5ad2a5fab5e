import type { Ref } from 'react';
import type { TimeStatus, TypeApp } from '@/shared/constants/playerEnums';

export type FinishModalHandle = {
  show(problemId: string): void;
  /** Kids and Tarv. */
  hide?(): void;
};

export type FinishModalProps = {
  ref?: Ref<FinishModalHandle>;
  typeApp: TypeApp;
  problemId: string;
  /** Kids: the exit button only closes the board. */
  typeExitButton?: 'close';
};

export type PracticeHeaderProps = {
  typeApp: TypeApp;
  /** Closes the page's keyboard, or opens the pause modal. */
  goBack: () => void;
  /** The first load is still running: counters and progress show 0. */
  loading: boolean;
  /** The practice's name. */
  title: string | undefined;
  /** The clock of the question runs from each `Start` to the next `Stop`. */
  timeStatus: TimeStatus;
};
