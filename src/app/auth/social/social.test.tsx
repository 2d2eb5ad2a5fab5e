/*
 * Tests the Google and Apple sign-ins against a store with the real auth reducer, while the
 * device's sign-in sheets and the alert are mocked. The last test renders the buttons to see when
 * Google is offered.
 */
import { configureStore } from '@reduxjs/toolkit';
import { render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { showAlert } from '@/platform/alert';
import { signInWithApple } from '@/platform/apple-sign-in';
import * as device from '@/platform/device-info';
import { revokeGoogleAccess, signInWithGoogle } from '@/platform/google-sign-in';
import * as settings from '@/shared/settings';
import { settled } from '@/shared/testing/settled';
import { authReducer, signInSsoFailure } from '@/store/auth/slice';
import { SocialSignIn, signInApple, signInGoogle } from './SocialSignIn';

jest.mock('@/platform/alert', () => ({ showAlert: jest.fn() }));
jest.mock('@/platform/apple-sign-in', () => ({ signInWithApple: jest.fn() }));
jest.mock('@/platform/google-sign-in', () => ({
  signInWithGoogle: jest.fn(),
  revokeGoogleAccess: jest.fn(),
}));
// Keeps the real module apart from the platform. It has to be Android, because access is given
// back on that platform alone.
jest.mock('@/platform/device-info', () => ({
  ...jest.requireActual('@/platform/device-info'),
  __esModule: true,
  platformName: 'android',
}));

/**
 * The store holds the auth slice and nothing that would answer a sign-in, so `loading` stays on
 * until a test dispatches the outcome.
 */
const start = () =>
  configureStore({ reducer: { auth: authReducer } }) as unknown as Parameters<
    typeof signInGoogle
  >[0];

// Forgets earlier calls, on which `not.toHaveBeenCalled` depends, but keeps the mocked results; so
// each test sets the ones it needs.
beforeEach(() => jest.clearAllMocks());

test('Google’s access is given back only when the account service has used the code', async () => {
  const store = start();
  jest.mocked(signInWithGoogle).mockResolvedValue('code');
  // Not awaited yet: the promise stays open until the sign-in has ended, which happens further
  // down.
  const attempt = signInGoogle(store);
  await settled();
  expect(store.getState().auth.loading).toBe(true);
  expect(revokeGoogleAccess).not.toHaveBeenCalled();
  // A failure ends the wait just as a success would, so access is given back in that case too.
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

// Both values are falsy and stop the attempt before anything is dispatched, even though a code is
// there.
test.each([0, undefined])('Apple’s user status %s ends the attempt', async realUserStatus => {
  const store = start();
  jest.mocked(signInWithApple).mockResolvedValue({ code: 'code', realUserStatus });
  await signInApple(store);
  expect(store.getState().auth.loading).toBe(false);
  expect(showAlert).toHaveBeenCalledWith('Error', 'Apple config error');
});

// In a browser only `USES_STAND_IN` counts, so the published app offers no Google button despite
// its client id. On a phone only the client id counts, and the flag changes nothing.
test.each([
  ['a browser with the stand-in services', true, true, '', true],
  ['a published browser app', true, false, 'id', false],
  ['a phone with its settings', false, false, 'id', true],
  ['a phone without', false, true, '', false],
])(
  '%s: whether Google is offered',
  async (_where, isBrowser, USES_STAND_IN, WEB_CLIENT_ID, isOffered) => {
    // Each row sets all three values, so none depends on what the row before it left behind.
    jest.replaceProperty(device, 'isBrowser', isBrowser);
    jest.replaceProperty(settings, 'USES_STAND_IN', USES_STAND_IN);
    jest.replaceProperty(settings, 'WEB_CLIENT_ID', WEB_CLIENT_ID);
    await render(
      <Provider store={start() as never}>
        <SocialSignIn navigation={{} as never} onPressLoginMicrosoft={() => {}} />
      </Provider>,
    );
    // Microsoft's button is there in each case, which proves that the list was drawn and that a
    // missing Google button is no empty render.
    expect(screen.getByText('Microsoft')).toBeTruthy();
    expect(screen.queryByText('Google') !== null).toBe(isOffered);
  },
);
