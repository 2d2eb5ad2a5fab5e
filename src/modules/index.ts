/** The core players, for everyone outside: screens by their route, slices and workers. */
import { TypeApp } from '@/shared/constants/playerEnums';
import { Colors } from '@/shared/theme/editions';

export {
  navigateTestPlaying,
  navigateTestPlayingRoot,
  navigateTestResult,
} from '@/shared/navigation/testPlayer';
export { BASE_URL_MODULE } from '@/store/players/baseUrl';
export { practicePlayingReducer } from '@/store/practice-playing/slice';
export { practicePlayingSaga } from '@/store/practice-playing/worker';
export { testPlayingReducer } from '@/store/test-playing/slice';
export { testPlayingSaga } from '@/store/test-playing/worker';
export { testResultReducer } from '@/store/test-result/slice';
export { testResultSaga } from '@/store/test-result/worker';
export { PracticeCorePlaying } from './players/practice/PracticeCorePlaying';
export { TestCorePlaying } from './players/test/TestCorePlaying';
export { TestCoreResult } from './players/test/TestCoreResult';

/** The edition of callers that have none of their own. */
export const Config = { TypeApp: TypeApp.Velmora, Color: Colors.velmora };
