/*
 * Picks one of four header layouts by edition and hands it the same props, so screens need not
 * know which header they show.
 */
import { TypeApp } from '@/shared/constants/playerEnums';
import { HeaderPracticeCorvane } from './header/HeaderPracticeCorvane';
import { HeaderPracticeKids } from './header/HeaderPracticeKids';
import { HeaderPracticePrimary } from './header/HeaderPracticePrimary';
import { HeaderPracticeTarv } from './header/HeaderPracticeTarv';
import type { PracticeHeaderProps } from './types';

export const PracticeHeader = (props: PracticeHeaderProps) => {
  switch (props.typeApp) {
    case TypeApp.Corvane:
      return <HeaderPracticeCorvane {...props} />;
    case TypeApp.Tarv:
      return <HeaderPracticeTarv {...props} />;
    case TypeApp.Kids:
      return <HeaderPracticeKids {...props} />;
    // Velmora lands here, as does an edition without a case of its own.
    default:
      return <HeaderPracticePrimary {...props} />;
  }
};
