import {
  LockNavigationOptions,
  OpenScreenOptions,
  type RouteGroup,
} from '@/shared/navigation/options';
import type { AuthRoutes } from '@/shared/navigation/routes';
import { ForgotPasswordScreen } from '../../auth/ForgotPasswordScreen';
import { IntroScreen } from '../../auth/IntroScreen';
import { SignInHcmScreen } from '../../auth/SignInHcmScreen';
import { SignInScreen } from '../../auth/SignInScreen';

/** What a signed-out user can reach. */
export const Auth: RouteGroup<AuthRoutes> = {
  Intro: { getComponent: () => IntroScreen, options: { headerShown: false } },
  SignIn: { getComponent: () => SignInScreen, options: OpenScreenOptions(LockNavigationOptions) },
  SignInTpHCM: { getComponent: () => SignInHcmScreen, options: OpenScreenOptions() },
  Forgot: { getComponent: () => ForgotPasswordScreen, options: OpenScreenOptions() },
};
