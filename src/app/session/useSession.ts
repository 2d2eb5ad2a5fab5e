import { useEffect, useState } from 'react';
import { appBuildNumber, getDeviceId, platformName } from '@/platform/device-info';
import { tryReadClaims } from '@/shared/account/claims';
import { navigateWhenReady } from '@/shared/navigation/navigationRef';
import { deviceStorage } from '@/shared/storage/deviceStorage';
import { accountActiveRequest } from '@/store/account/actions';
import { sendLeftAnswers } from '@/store/answers/testAnswers';
import { useAppSelector, useAppStore } from '@/store/hooks';
import { judgeAtStart, seemsOver, watchExpiry } from './expiryWatchdog';
import { createTokenRefresher } from './tokenRefresher';

/**
 * Keeps the session alive, and the account service informed, while the app is open. Tells whether it is
 * still to be found out, at the start, who is signed in.
 */
export const useSession = (): boolean => {
  const store = useAppStore();
  const { isSignIn, token } = useAppSelector(state => state.auth);
  const [refresher] = useState(() => createTokenRefresher(store));

  const [isInDoubt, setInDoubt] = useState(() => seemsOver(store.getState().auth));

  useEffect(() => {
    if (isInDoubt) void judgeAtStart(store).then(() => setInDoubt(false));
  }, [store, isInDoubt]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: a new session is a new watch.
  useEffect(
    () => (isInDoubt ? undefined : watchExpiry(store)),
    [store, token, isSignIn, isInDoubt],
  );

  useEffect(() => (isSignIn ? refresher.start() : undefined), [refresher, isSignIn]);

  // Only a change of the session asks for a grade, not each new token.
  useEffect(() => {
    const claims = isSignIn ? tryReadClaims(store.getState().auth.token) : null;
    if (claims && !claims.GradeId) navigateWhenReady('Grades', { type: 'modal' });
  }, [store, isSignIn]);

  useEffect(() => {
    if (isSignIn) void sendLeftAnswers(store).catch(() => undefined);
  }, [store, isSignIn]);

  useEffect(() => {
    if (!isSignIn) return;
    const register = async () => {
      const body = {
        deviceType: platformName,
        deviceId: await getDeviceId(),
        deviceVersion: '' as const,
        appVersion: appBuildNumber,
        deviceToken: await deviceStorage.getFCMToken(),
      };
      if (store.getState().auth.token === token) {
        store.dispatch(accountActiveRequest({ body }));
      }
    };
    void register().catch(() => undefined);
  }, [store, isSignIn, token]);

  return isInDoubt;
};
