/** The engines, for everyone outside: screens by their route. */
export { PracticeCorePlaying } from './players/practice/PracticeCorePlaying';
export { TestCorePlaying } from './players/test/TestCorePlaying';
export { TestCoreResult } from './players/test/TestCoreResult';
