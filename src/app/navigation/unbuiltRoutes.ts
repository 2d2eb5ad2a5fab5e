import type { NavigationAction } from '@react-navigation/native';
import { alertUnbuilt } from '@/shared/alerts';

const OPENING = ['NAVIGATE', 'PUSH', 'REPLACE', 'JUMP_TO'];

/**
 * Names of screens that don't exist yet stand in buttons, notifications and links: all of them end
 * here. Signed out, such a name says nothing, since its screen may wait behind the sign-in.
 */
export const tellUnbuilt = (isSignIn: boolean) => (action: Readonly<NavigationAction>) => {
  if (isSignIn && OPENING.includes(action.type)) alertUnbuilt();
};
