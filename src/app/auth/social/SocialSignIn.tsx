/*
 * Offers the outside providers on the sign-in screen and runs the Google and Apple sign-ins. Both
 * get a code from the device and dispatch it to the store with a freshly drawn state. Microsoft
 * and the city's login have pages of their own, so their buttons only call the parent or navigate.
 */
import { showAlert } from '@/platform/alert';
import { signInWithApple } from '@/platform/apple-sign-in';
import { isBrowser, platformName } from '@/platform/device-info';
import { revokeGoogleAccess, signInWithGoogle } from '@/platform/google-sign-in';
import type { ScreenNavigation } from '@/shared/navigation/screen';
import { APPLE_SIGN_IN, IOS_CLIENT_ID, USES_STAND_IN, WEB_CLIENT_ID } from '@/shared/settings';
import { signInSso } from '@/store/auth/slice';
import { LOGIN_TYPE } from '@/store/auth/types';
import { useAppStore } from '@/store/hooks';
import { ButtonListAndroid, ButtonListIos } from './ButtonList';
import { drawState } from './state';

type Store = ReturnType<typeof useAppStore>;

/** Resolves when the running sign-in has ended, well or badly. */
const signInEnded = (store: Store) =>
  new Promise<void>(resolve => {
    const look = () => {
      if (store.getState().auth.loading) return;
      stop();
      resolve();
    };
    // The subscription has to come before the first `look()`, which calls `stop` if nothing is
    // loading; the other way round, `stop` would not be initialised yet. The direct call covers a
    // sign-in that ended before anyone subscribed.
    const stop = store.subscribe(look);
    look();
  });

/** Whatever goes wrong on the device ends the attempt without a word. */
export const signInGoogle = async (store: Store) => {
  try {
    const code = await signInWithGoogle({
      webClientId: WEB_CLIENT_ID,
      iosClientId: IOS_CLIENT_ID,
    });
    // Without a code there is nothing to exchange, and the attempt ends quietly.
    if (!code) return;
    // This must have set `loading` by the time `signInEnded` looks, or the wait would be over at
    // once.
    store.dispatch(signInSso({ state: drawState(), code, socialType: LOGIN_TYPE.GOOGLE }));
    if (platformName !== 'android') return;
    // Any sooner, and Google takes the code back before the account service has used it.
    await signInEnded(store);
    await revokeGoogleAccess();
  } catch {}
};

const alertError = (error: unknown) =>
  showAlert('Error', error instanceof Error ? error.message : String(error));

export const signInApple = async (store: Store) => {
  try {
    const { code, realUserStatus } = await signInWithApple();
    // A status of 0 counts as missing, just like undefined. The error goes to the catch below, so
    // the user sees it in an alert.
    if (!realUserStatus || !code) throw new Error('Apple config error');
    store.dispatch(signInSso({ state: drawState(), socialType: LOGIN_TYPE.APPLE, code }));
  } catch (error) {
    alertError(error);
  }
};

type Props = { navigation: ScreenNavigation; onPressLoginMicrosoft: () => void };

export const SocialSignIn = ({ navigation, onPressLoginMicrosoft }: Props) => {
  // The handlers need the store itself and not a selected value, because the Google sign-in reads
  // the state again long after the press.
  const store = useAppStore();
  const isIos = platformName === 'ios';
  const ButtonList = isIos ? ButtonListIos : ButtonListAndroid;
  // A browser has no account sheet, only ours for trying things out.
  const offers = (isBuiltIn: unknown) => (isBrowser ? USES_STAND_IN : Boolean(isBuiltIn));

  return (
    <ButtonList
      signInGoogle={offers(WEB_CLIENT_ID) ? () => signInGoogle(store) : undefined}
      signInApple={isIos && offers(APPLE_SIGN_IN) ? () => signInApple(store) : undefined}
      signInMicrosoft={() => {
        // Catches only what the callback throws at once, not a promise that rejects later.
        try {
          onPressLoginMicrosoft();
        } catch (error) {
          alertError(error);
        }
      }}
      signInSoGdTPHCM={() => navigation.navigate('SignInTpHCM', { statusbar: 'dark-content' })}
    />
  );
};
