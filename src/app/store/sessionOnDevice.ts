import { isAnyOf, type Middleware } from '@reduxjs/toolkit';
import { recordError } from '@/platform/crash-reporting';
import { secureStore } from '@/platform/secure-store';
import { tryReadClaims } from '@/shared/account/claims';
import { deviceStorage } from '@/shared/storage/deviceStorage';
import { noteFreshToken } from '@/shared/trustedNow';
import * as auth from '@/store/auth/slice';
import type { RootState } from '@/store/registry';

const PASSWORD_ENTRY = 'velmora.password';

const changesPassword = isAnyOf(auth.signInSuccess, auth.forgetPassword, auth.forgetAccount);

/**
 * Keeps what the session leaves on the device beside the persisted record: the access token for
 * code that doesn't read the store, and the remembered password.
 */
export const sessionOnDevice: Middleware<object, RootState> = store => next => action => {
  // A restored token tells nothing of the time.
  const claims = tryReadClaims(auth.freshToken(action) ?? '');
  // First of all: a wrong clock would call the new session expired as soon as it stands.
  if (claims) noteFreshToken(claims);
  const before = store.getState().auth.token;
  const result = next(action);
  const { token, password } = store.getState().auth;
  if (token !== before) void deviceStorage.saveToken(token);
  if (changesPassword(action)) {
    secureStore
      .set(PASSWORD_ENTRY, password)
      .catch(error => recordError(error, 'Remembered password'));
  }
  return result;
};

/** Runs after the persisted slices are back and before the first screen. Never throws. */
export const restoreRememberedPassword = async (
  dispatch: (action: ReturnType<typeof auth.restorePassword>) => void,
): Promise<void> => {
  try {
    const password = await secureStore.get(PASSWORD_ENTRY);
    if (password) dispatch(auth.restorePassword(password));
  } catch (error) {
    recordError(error, 'Remembered password');
  }
};
