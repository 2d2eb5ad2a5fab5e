/*
 * Maps settings, help, textbook, video and similar routes to their screens, and holds a second
 * group for route names without a place in the other groups. The index offers both groups to
 * signed-in users and counts the names of both as known.
 */
import {
  GradesScreen,
  InstructionsSupport,
  SettingScreen,
  SupportCenter,
  TermsOfUse,
} from '@/components/account';
import { ExamConditionsScreen } from '@/components/contests';
import { SubjectMoreScreen } from '@/components/home';
import { QrCodeScreen } from '@/components/qr-code/QrCodeScreen';
import { CompetitionTestList } from '@/components/self-study';
import { TextBookDetailScreen, TextBookScreen } from '@/components/textbook';
import { GoogleDrive, Vimeo, YouTubeVideo } from '@/modules';
import { LockNavigationOptions, type RouteGroup } from '@/shared/navigation/options';
import type { OtherRoutes, UnplacedRoutes } from '@/shared/navigation/routes';

/**
 * One shared object for the entries that name it; a change here reaches all of them, in both
 * directions of navigation between them.
 */
const options = LockNavigationOptions;

/**
 * `Grades` opens the same component as `ChangeGrade` in the account group, but with the lock
 * options. Entries without `options` add none of their own.
 */
export const Other: RouteGroup<OtherRoutes> = {
  Grades: { getComponent: () => GradesScreen, options },
  SubjectMore: { getComponent: () => SubjectMoreScreen },
  SettingScreen: { getComponent: () => SettingScreen },
  TermsOfUse: { getComponent: () => TermsOfUse },
  InstructionsSupport: { getComponent: () => InstructionsSupport },
  SupportCenter: { getComponent: () => SupportCenter },
  QrCodeScreen: { getComponent: () => QrCodeScreen, options },
  Conditions: { getComponent: () => ExamConditionsScreen },
  TextBook: { getComponent: () => TextBookScreen },
  TextBookDetail: { getComponent: () => TextBookDetailScreen },
  YouTubeVideo: { getComponent: () => YouTubeVideo, options },
  GoogleDrive: { getComponent: () => GoogleDrive, options },
  Vimeo: { getComponent: () => Vimeo, options },
};
/**
 * An entry of `{}` has a name but no component. The name still counts: `isRouteName('Toefl')` is
 * true because the key exists, so a true answer doesn't promise a screen. To give such a route its
 * screen, add `getComponent` to the entry. `TestDetail` and `InternalDetail` share one component.
 */
export const Unplaced: RouteGroup<UnplacedRoutes> = {
  TestDetail: { getComponent: () => CompetitionTestList },
  TestQuizzCoreResult: {},
  SchoolTabResult: {},
  PracticePlus: {},
  Toefl: {},
  InternationalAmcBebrashCourse: {},
  InternalQIB: {},
  InternalDetail: { getComponent: () => CompetitionTestList },
  TreasureHuntScreen: {},
  GameQuizz: {},
  CompetitionScreenAdmin: {},
};
