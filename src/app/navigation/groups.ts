import type { RouteEntry } from '@/shared/navigation/options';
import { LockNavigationOptions } from '@/shared/navigation/options';
import { BareHome } from '../screens/BareHome';
import { BareSignIn } from '../screens/BareSignIn';

export const Auth: RouteEntry[] = [
  { name: 'SignIn', component: BareSignIn, options: LockNavigationOptions },
];

export const MainSchool: RouteEntry[] = [
  { name: 'MainSchool', component: BareHome, options: LockNavigationOptions },
];
export const MainStudent: RouteEntry[] = [
  { name: 'MainStudent', component: BareHome, options: LockNavigationOptions },
];
export const Account: RouteEntry[] = [];
export const Admin: RouteEntry[] = [];
export const School: RouteEntry[] = [];
export const SelfLeaning: RouteEntry[] = [];
export const VelmoraPlus: RouteEntry[] = [];
export const Game: RouteEntry[] = [];
export const Other: RouteEntry[] = [];

/** What a signed-in user can reach; the first route is the home of their kind of account. */
export const signedInRoutes = (isSchoolAccount: boolean): RouteEntry[] =>
  [
    isSchoolAccount ? MainSchool : MainStudent,
    Account,
    Admin,
    School,
    SelfLeaning,
    VelmoraPlus,
    Game,
    Other,
  ].flat();
