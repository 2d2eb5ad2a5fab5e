import { lockOrientation } from '@/platform/orientation';
import { builtRoutes, type RouteEntry, renderStackScreen } from '@/shared/navigation/options';
import type { RouteName } from '@/shared/navigation/routes';
import { Account, Admin } from './account';
import { Auth } from './auth';
import { MainSchool, MainStudent } from './main';
import { Other, Unplaced } from './other';
import { Game, VelmoraPlus } from './plus';
import { School } from './school';
import { SelfLeaning } from './selfLearning';

// The app starts upright; a screen that turns it turns it back.
lockOrientation('portrait');

const others = {
  ...Account,
  ...Admin,
  ...School,
  ...SelfLeaning,
  ...VelmoraPlus,
  ...Game,
  ...Other,
};
const all: Record<RouteName, object> = {
  ...Auth,
  ...MainSchool,
  ...MainStudent,
  ...others,
  ...Unplaced,
};

/** For names that come as text, say from outside the app. */
export const isRouteName = (name: string): name is RouteName => Object.hasOwn(all, name);

export const signedOutRoutes = builtRoutes(Auth);

const signedInOthers = builtRoutes({ ...others, ...Unplaced }).map(renderStackScreen);

/** What a signed-in user can reach; the first route is the home of their kind of account. */
export const signedInRoutes = (isSchoolAccount: boolean): RouteEntry[] => [
  ...builtRoutes(isSchoolAccount ? MainSchool : MainStudent),
  ...signedInOthers,
];
