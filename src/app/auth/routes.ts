/*
 * Lists the auth screens with the parameters each one takes, and derives the typed navigation
 * object and screen props from that single list.
 */
import type {
  NativeStackNavigationProp,
  NativeStackScreenProps,
} from '@react-navigation/native-stack';

type Bar = { statusbar: 'light-content' | 'dark-content' };

export type AuthRoutes = {
  Intro: undefined;
  SignIn: Bar;
  SignInTpHCM: Bar;
  Forgot: Bar & { email: string };
};

export type AuthNavigation = NativeStackNavigationProp<AuthRoutes>;
export type AuthScreenProps<Name extends keyof AuthRoutes> = NativeStackScreenProps<
  AuthRoutes,
  Name
>;
