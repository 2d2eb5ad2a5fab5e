import { TypeApp } from '@/shared/constants/playerEnums';
import { navigate } from './navigationRef';

/** Opens the test player above the home shell, from code outside screens. */
export const navigateTestPlayingRoot = ({ testId }: { testId?: string }): void =>
  navigate('TestCorePlaying', { testId, typeApp: TypeApp.Velmora });
