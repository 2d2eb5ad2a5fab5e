import { onAppStateChange } from '@/platform/app-state';
import { tryReadClaims } from '@/shared/account/claims';
import { tokenRenewed } from '@/shared/account/renewal';
import { flushPages } from '@/shared/pages/useFlush';
import { delay } from '@/shared/time';
import { hasSurelyCome, onClockCorrected, serverTimeNoted, trustedNow } from '@/shared/trustedNow';
import { askWorldTime } from '@/store/answers/worldTime';
import { signInSsoSuccess } from '@/store/auth/slice';
import type { AuthState } from '@/store/auth/types';
import type { AppStore } from '../store';
import { logOutUser } from './signOut';

const ONE_DAY = 86_400;
const CLOSE_WATCH = 5_000;
/** Milliseconds. The launch screen stays no longer. */
const PATIENCE_AT_START = 3_000;

type Session = Pick<AppStore, 'getState' | 'dispatch'>;

/** By what the phone knows: somebody may have put its clock forward. */
export const seemsOver = ({ isSignIn, token }: AuthState): boolean =>
  isSignIn && hasSurelyCome(tryReadClaims(token)?.exp ?? Number.POSITIVE_INFINITY);

/**
 * For a restored session that seems over, before a home comes that couldn't load. Whoever a clock that
 * answers later finds signed out by mistake is let in again.
 */
export const judgeAtStart = async ({ getState, dispatch }: Session): Promise<void> => {
  const answer = askWorldTime();
  await Promise.race([answer, serverTimeNoted(), delay(PATIENCE_AT_START)]);
  const { auth } = getState();
  if (!seemsOver(auth)) return;
  logOutUser(dispatch);
  void answer.then(() => {
    const { isSignIn, loading } = getState().auth;
    if (isSignIn || loading || seemsOver(auth)) return;
    dispatch(signInSsoSuccess({ accessToken: auth.token, refreshToken: auth.refreshToken }));
  });
};

/**
 * Signs the user out when the access token is missing, unreadable or expired. The session is read
 * from the store at every check: an old copy would sign out a user who has just come back.
 */
export const watchExpiry = (store: Session): (() => void) => {
  let timer: ReturnType<typeof setInterval> | undefined;
  let isAsking = false;

  /**
   * A clock that is put forward, as for a game, ends no session while a public one can be asked, nor does
   * a night in which the token lapsed while it can be renewed. What is being typed in a player is heard
   * before its page goes.
   */
  const end = async (expired: string, time: number) => {
    if (isAsking) return;
    isAsking = true;
    const isOver = () => hasSurelyCome(time) && store.getState().auth.token === expired;
    await askWorldTime();
    if (isOver()) await tokenRenewed();
    if (isOver()) await flushPages();
    isAsking = false;
    if (isOver()) logOutUser(store.dispatch);
  };

  const check = () => {
    const { token, isSignIn, loading } = store.getState().auth;
    // Users come back from a provider's page, or from looking up their password.
    if (!isSignIn && loading) return;
    const claims = token && isSignIn ? tryReadClaims(token) : null;
    if (!claims) return logOutUser(store.dispatch);
    if (claims.exp - trustedNow() / 1000 <= ONE_DAY) timer ??= setInterval(check, CLOSE_WATCH);
    if (hasSurelyCome(claims.exp)) void end(token, claims.exp);
  };

  const { token, isSignIn } = store.getState().auth;
  if (isSignIn && token) check();
  const stopListening = onAppStateChange(state => {
    if (state === 'active') check();
  });
  const stopClock = onClockCorrected(check);
  return () => {
    clearInterval(timer);
    stopClock();
    stopListening();
  };
};
