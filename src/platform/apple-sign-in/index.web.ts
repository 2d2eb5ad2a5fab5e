import { askOutcome } from '../askOutcome';
import type { SignInWithApple } from './types';

const LIKELY_REAL = 2;

export const signInWithApple: SignInWithApple = async () => {
  const code = await askOutcome('Apple');
  if (!code) throw new Error('The user canceled the authorization attempt');
  return { code, realUserStatus: LIKELY_REAL };
};
