/*
 * Lists the routes for signed-out and signed-in users as arrays that name each screen, its
 * component and its options. `signedInRoutes` puts the home for the kind of account first and
 * joins the other groups behind it in a fixed order. Importing the module also locks the
 * orientation to portrait, before any screen is drawn.
 */
import { PracticeCorePlaying, TestCorePlaying, TestCoreResult } from '@/modules';
import { lockOrientation } from '@/platform/orientation';
import type { RouteEntry, StackOptions } from '@/shared/navigation/options';
import {
  DefaultNavigationOptions,
  LockedScreenOptions,
  LockNavigationOptions,
  SLIDE,
} from '@/shared/navigation/options';
import { ForgotPasswordScreen } from '../auth/ForgotPasswordScreen';
import { IntroScreen } from '../auth/IntroScreen';
import { SignInHcmScreen } from '../auth/SignInHcmScreen';
import { SignInScreen } from '../auth/SignInScreen';
import { BareHome } from '../screens/BareHome';

// The app starts upright; a screen that turns it turns it back.
lockOrientation('portrait');

/**
 * Where both name the same option, `DefaultNavigationOptions` wins over `SLIDE`. `SignIn` spreads
 * its lock options after this preset for the same reason.
 */
const preset: StackOptions = { ...SLIDE, ...DefaultNavigationOptions };

/** What a signed-out user can reach. */
export const Auth: RouteEntry[] = [
  { name: 'Intro', component: IntroScreen, options: { headerShown: false } },
  { name: 'SignIn', component: SignInScreen, options: { ...preset, ...LockNavigationOptions } },
  { name: 'SignInTpHCM', component: SignInHcmScreen, options: preset },
  { name: 'Forgot', component: ForgotPasswordScreen, options: preset },
];

/**
 * Both kinds of account get the same component here; the route name tells them apart, and one of
 * the two groups enters the list.
 */
export const MainSchool: RouteEntry[] = [
  { name: 'MainSchool', component: BareHome, options: LockNavigationOptions },
];
export const MainStudent: RouteEntry[] = [
  { name: 'MainStudent', component: BareHome, options: LockNavigationOptions },
];
/**
 * An empty group adds nothing when the groups are flattened, but keeps its place in the order.
 */
export const Account: RouteEntry[] = [];
export const Admin: RouteEntry[] = [];
export const School: RouteEntry[] = [];
/**
 * With the other groups empty, a school account gets four routes: `MainSchool`, then these three
 * in this order.
 */
export const SelfLeaning: RouteEntry[] = [
  { name: 'PracticeCorePlaying', component: PracticeCorePlaying, options: LockedScreenOptions() },
  { name: 'TestCorePlaying', component: TestCorePlaying, options: LockedScreenOptions() },
  { name: 'TestCoreResult', component: TestCoreResult, options: LockedScreenOptions() },
];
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
