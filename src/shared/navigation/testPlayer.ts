import { TypeApp } from '@/shared/constants/playerEnums';
import { navigate } from './navigationRef';

type TestId = string | number;
type Item = { testId?: TestId };
type Navigation = { navigate(name: string, params: object): void };

const paramsOf = (testId: TestId | undefined) => ({ testId, typeApp: TypeApp.Velmora });

/** Opens a test that has been started. */
export const navigateTestPlaying = (navigation: Navigation, { testId }: Item): void =>
  navigation.navigate('TestCorePlaying', paramsOf(testId));

/** The same above the home shell, from code outside screens. */
export const navigateTestPlayingRoot = ({ testId }: Item): void =>
  navigate('TestCorePlaying', paramsOf(testId));

export const navigateTestResult = (navigation: Navigation, testId: TestId | undefined): void =>
  navigation.navigate('TestCoreResult', paramsOf(testId));
