import { configureStore } from '@reduxjs/toolkit';
import { showAlert } from '@/platform/alert';
import { signInWithApple } from '@/platform/apple-sign-in';
import { revokeGoogleAccess, signInWithGoogle } from '@/platform/google-sign-in';
import { settled } from '@/shared/testing/settled';
import { authReducer, signInSsoFailure } from '@/store/auth/slice';
import { signInApple, signInGoogle } from './SocialSignIn';

jest.mock('@/platform/alert', () => ({ showAlert: jest.fn() }));
jest.mock('@/platform/apple-sign-in', () => ({ signInWithApple: jest.fn() }));
jest.mock('@/platform/google-sign-in', () => ({
  signInWithGoogle: jest.fn(),
  revokeGoogleAccess: jest.fn(),
}));
jest.mock('@/platform/device-info', () => ({
  ...jest.requireActual('@/platform/device-info'),
  platformName: 'android',
}));

const start = () =>
  configureStore({ reducer: { auth: authReducer } }) as unknown as Parameters<
    typeof signInGoogle
  >[0];

beforeEach(() => jest.clearAllMocks());

test('Google’s access is given back only when the account service has used the code', async () => {
  const store = start();
  jest.mocked(signInWithGoogle).mockResolvedValue('code');
  const attempt = signInGoogle(store);
  await settled();
  expect(store.getState().auth.loading).toBe(true);
  expect(revokeGoogleAccess).not.toHaveBeenCalled();
  store.dispatch(signInSsoFailure(''));
  await attempt;
  expect(revokeGoogleAccess).toHaveBeenCalledTimes(1);
});

test('a failure of Google’s sheet is silent', async () => {
  const store = start();
  jest.mocked(signInWithGoogle).mockRejectedValue(new Error('PLAY_SERVICES_NOT_AVAILABLE'));
  await signInGoogle(store);
  expect(store.getState().auth.loading).toBe(false);
  expect(showAlert).not.toHaveBeenCalled();
});

test.each([0, undefined])('Apple’s user status %s ends the attempt', async realUserStatus => {
  const store = start();
  jest.mocked(signInWithApple).mockResolvedValue({ code: 'code', realUserStatus });
  await signInApple(store);
  expect(store.getState().auth.loading).toBe(false);
  expect(showAlert).toHaveBeenCalledWith('Error', 'Apple config error');
});
