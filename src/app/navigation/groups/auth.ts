import {
  LockNavigationOptions,
  OpenScreenOptions,
  type RouteEntry,
} from '@/shared/navigation/options';
import { ForgotPasswordScreen } from '../../auth/ForgotPasswordScreen';
import { IntroScreen } from '../../auth/IntroScreen';
import { SignInHcmScreen } from '../../auth/SignInHcmScreen';
import { SignInScreen } from '../../auth/SignInScreen';

/** What a signed-out user can reach. */
export const Auth: RouteEntry[] = [
  { name: 'Intro', getComponent: () => IntroScreen, options: { headerShown: false } },
  {
    name: 'SignIn',
    getComponent: () => SignInScreen,
    options: OpenScreenOptions(LockNavigationOptions),
  },
  { name: 'SignInTpHCM', getComponent: () => SignInHcmScreen, options: OpenScreenOptions() },
  { name: 'Forgot', getComponent: () => ForgotPasswordScreen, options: OpenScreenOptions() },
];
