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
  { name: 'Intro', component: IntroScreen, options: { headerShown: false } },
  {
    name: 'SignIn',
    component: SignInScreen,
    options: OpenScreenOptions(LockNavigationOptions),
  },
  { name: 'SignInTpHCM', component: SignInHcmScreen, options: OpenScreenOptions() },
  { name: 'Forgot', component: ForgotPasswordScreen, options: OpenScreenOptions() },
];
