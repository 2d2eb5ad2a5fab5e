import { type TimeStatus, TypeApp } from '@/shared/constants/playerEnums';
import { HeaderPracticeCorvane } from './header/HeaderPracticeCorvane';
import { HeaderPracticeKids } from './header/HeaderPracticeKids';
import { HeaderPracticePrimary } from './header/HeaderPracticePrimary';
import { HeaderPracticeTarv } from './header/HeaderPracticeTarv';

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

export const PracticeHeader = (props: PracticeHeaderProps) => {
  switch (props.typeApp) {
    case TypeApp.Corvane:
      return <HeaderPracticeCorvane {...props} />;
    case TypeApp.Tarv:
      return <HeaderPracticeTarv {...props} />;
    case TypeApp.Kids:
      return <HeaderPracticeKids {...props} />;
    default:
      return <HeaderPracticePrimary {...props} />;
  }
};
