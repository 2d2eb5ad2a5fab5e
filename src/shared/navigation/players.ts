import type { NavigationState, PartialState } from '@react-navigation/native';
import { navigationRef } from './navigationRef';
import type { IeltsStackRoutes, RouteName } from './routes';

/** Where pupils answer. */
const PLAYERS: readonly string[] = [
  'AssigmentCorePlaying',
  'BookmarkPlaying',
  'ExamIeltsPlaying',
  'ExamOnlinePlaying',
  'HomeWorkCamera',
  'HomeWorkPDF2025',
  'HomeWorkPdf',
  'HomeWorkShareFile',
  'HomeWorkShareFileByType',
  'IeltsPlaying',
  'IeltsSchoolDetail',
  'LaboratoryPlaying',
  'PraceticeIeltsPlaying',
  'PraceticeIeltsSpeakingAIPlaying',
  'PracticeCorePlaying',
  'SchoolCorePlaying',
  'TakeExam',
  'TestCorePlaying',
  'VideoLessonCore',
] satisfies (RouteName | keyof IeltsStackRoutes)[];

const holdsPlayer = (state?: NavigationState | PartialState<NavigationState>): boolean =>
  state?.routes.some(route => PLAYERS.includes(route.name) || holdsPlayer(route.state)) ?? false;

export const isPlayerOpen = (): boolean =>
  navigationRef.isReady() && holdsPlayer(navigationRef.getRootState());

/** For what nobody in a player asked for. */
export const afterPlayer = (work: () => void): void => {
  if (!isPlayerOpen()) {
    work();
    return;
  }
  const stop = navigationRef.addListener('state', () => {
    if (isPlayerOpen()) return;
    stop();
    work();
  });
};

const screenNow = () =>
  navigationRef.isReady() ? navigationRef.getCurrentRoute()?.key : undefined;

/**
 * A late reply may only touch the screen that asked. Call it before the request:
 *
 *     const asker = askingScreen();
 *     await send();
 *     asker.tell(() => alertMessage(…)); // there at once, elsewhere not over a player
 */
export const askingScreen = () => {
  const screen = screenNow();
  const isOpen = () => screenNow() === screen;
  return { isOpen, tell: (work: () => void) => (isOpen() ? work() : afterPlayer(work)) };
};
