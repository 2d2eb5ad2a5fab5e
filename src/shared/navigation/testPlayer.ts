import { TypeApp } from '@/shared/constants/playerEnums';
import { navigate } from './navigationRef';
import type { ScreenNavigation } from './screen';

type Item = { testId: string };
type Navigation = Pick<ScreenNavigation, 'navigate'>;

const paramsOf = (testId: string) => ({ testId, typeApp: TypeApp.Velmora });

/** Opens a test that has been started. */
export const navigateTestPlaying = (
  navigation: Navigation,
  { testId, isBegun }: Item & { isBegun?: boolean },
): void => navigation.navigate('TestCorePlaying', { ...paramsOf(testId), isBegun });

/** The same above the home shell, from code outside screens. */
export const navigateTestPlayingRoot = ({ testId }: Item): void =>
  navigate('TestCorePlaying', paramsOf(testId));

export const navigateTestResult = (navigation: Navigation, testId: string): void =>
  navigation.navigate('TestCoreResult', paramsOf(testId));
