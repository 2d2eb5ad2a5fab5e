import { AppleAuthenticationScope, signInAsync } from 'expo-apple-authentication';
import type { SignInWithApple } from './types';

export const signInWithApple: SignInWithApple = async () => {
  const { authorizationCode, realUserStatus } = await signInAsync({
    requestedScopes: [AppleAuthenticationScope.EMAIL, AppleAuthenticationScope.FULL_NAME],
  });
  return { code: authorizationCode, realUserStatus };
};
