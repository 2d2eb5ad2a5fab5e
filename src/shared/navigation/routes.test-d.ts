/**
 * Mistakes that `tsc` must refuse: a line that passes again fails the check of types. Beside each
 * stands the heart of its message.
 */
import { TypeApp } from '@/shared/constants/playerEnums';
import { navigate, navigateWhenReady } from './navigationRef';
import type { RouteGroup } from './options';
import type { AdminRoutes, PlainRoute } from './routes';
import type { IeltsNavigation, ScreenNavigation, ScreenProps, TabNavigation } from './screen';

const typeApp = TypeApp.Velmora;

export const calls = (navigation: ScreenNavigation, tab: TabNavigation, ielts: IeltsNavigation) => {
  navigate('PracticeSubject');
  navigate('PracticeCorePlaying', { problemCode: 'p', typeApp, statusbar: 'light-content' });

  // @ts-expect-error: "PracticeSubjects" is not assignable to 'keyof Routes'
  navigate('PracticeSubjects');
  // @ts-expect-error: "Grade" is not assignable to 'keyof Routes'
  navigateWhenReady('Grade', { type: 'modal' });
  // @ts-expect-error: Expected 2 arguments
  navigate('PracticeCorePlaying');
  // @ts-expect-error: Property 'typeApp' is missing
  navigation.navigate('PracticeCorePlaying', { problemCode: 'p' });
  // @ts-expect-error: 'problemId' does not exist in type
  navigation.replace('PracticeCorePlaying', { problemCode: 'p', typeApp, problemId: 'p' });
  // @ts-expect-error: 'undefined' is not assignable to type 'string'
  navigation.navigate('GoogleDrive', { url: undefined });
  // @ts-expect-error: "white" is not assignable to "light-content" | "dark-content"
  navigation.navigate('Bookmarks', { statusbar: 'white' });

  tab.navigate('VelmoraPlus');
  tab.navigate('PracticeSubject');
  // @ts-expect-error: only screens of tabs reach a tab by its name
  navigation.navigate('VelmoraPlus');
  ielts.navigate('ListPracticeIeltsSkill', { id: '1' });
  navigate('IeltsRoutes', { screen: 'ListPracticeIeltsSkill', params: { id: '1' } });
  // @ts-expect-error: only screens inside `IeltsRoutes` reach each other by name
  navigation.navigate('ListPracticeIeltsSkill', { id: '1' });
};

// @ts-expect-error: "PracticeChapter" needs params
export const plain: PlainRoute = 'PracticeChapter';

export const screen = ({ route }: ScreenProps<'PracticeChapter'>) => {
  route.params.subjectId satisfies string;
  // @ts-expect-error: Property 'problemCode' does not exist
  return route.params.problemCode;
};

const Chapter = (_: ScreenProps<'PracticeChapter'>) => null;
// @ts-expect-error: Property 'SwitchUser' is missing
export const incomplete: RouteGroup<AdminRoutes> = {
  Administrator: {},
  EnterInfoCompetition: {},
  QrHomeWork: {},
};
export const wrongScreen: RouteGroup<AdminRoutes> = {
  ...incomplete,
  // @ts-expect-error: the screen reads params that its route doesn't bring
  SwitchUser: { getComponent: () => Chapter },
};
