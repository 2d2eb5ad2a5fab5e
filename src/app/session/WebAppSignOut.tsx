import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { WebView, type WebViewHandle } from '@/platform/web-view';
import { URL_APP } from '@/shared/settings';
import { useAppSelector } from '@/store/hooks';

/**
 * Runs where the web app's pages keep what they know of the pupil, also without a line. A browser may
 * run it among the records of this app: there the token alone is theirs.
 */
const FORGET = {
  html: `<head><script>
if (location.protocol === 'about:') localStorage.removeItem('token');
else localStorage.clear();
</script></head>`,
  baseUrl: URL_APP,
};

/** Pages of the web app that were shown here would know the pupil on after a sign-out. */
export const WebAppSignOut = () => {
  const view = useRef<WebViewHandle>(null);
  const isSignIn = useAppSelector(({ auth }) => auth.isSignIn);
  const [isKnown, setKnown] = useState(isSignIn);
  if (isSignIn && !isKnown) setKnown(true);
  if (isSignIn || !isKnown) return null;
  const end = () => {
    // Pages of other sites were given the token in their address, and may have kept it. Only Android
    // drops that here: iPhones show such pages in a private store.
    view.current?.clearCache();
    setKnown(false);
  };
  return (
    <View aria-hidden style={styles.page}>
      <WebView ref={view} source={FORGET} inert onLoadEnd={end} />
    </View>
  );
};

const styles = StyleSheet.create({
  page: { position: 'absolute', width: 1, height: 1, opacity: 0, pointerEvents: 'none' },
});
