import { type ReactNode, type Ref, useEffect, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { takesScripts, WebView, type WebViewHandle } from '@/platform/web-view';
import { signInAddress } from '@/shared/webAddress';
import { useAppStore } from '@/store/hooks';

type Props = {
  ref?: Ref<WebViewHandle>;
  url: string;
  /** Signs the page in. Where pages take no script, their address does it. */
  scriptOf: (page: { token: string; url: string }) => string;
  /** Milliseconds from the page's word that it is signed in until it is fit to be seen. */
  delay: number;
  /** Without a token there is nothing to show. */
  needsToken?: boolean;
  onMessage?: (text: string) => void;
  header: ReactNode;
  /** Lies over everything until the page is ready. */
  cover: ReactNode;
  style?: StyleProp<ViewStyle>;
};

/** A page of the web app, with the pupil signed in. */
export const WebAppPage = ({
  ref,
  url,
  scriptOf,
  delay,
  needsToken = false,
  onMessage,
  header,
  cover,
  style,
}: Props) => {
  const { top, bottom } = useSafeAreaInsets();
  const store = useAppStore();
  // A renewed one would load the page anew.
  const [token] = useState(() => store.getState().auth.token);
  const [isReady, setReady] = useState(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  const isScripted = takesScripts(url);
  return (
    <View style={[styles.screen, { paddingTop: top, paddingBottom: bottom }, style]}>
      {header}
      {(token || !needsToken) && (
        <WebView
          ref={ref}
          source={{ uri: isScripted ? url : signInAddress(token, url) }}
          injectedJavaScript={scriptOf({ token, url })}
          onMessage={({ nativeEvent }) => {
            // Each load says it again.
            if (nativeEvent.data.includes('loginDone')) {
              timer.current ??= setTimeout(() => setReady(true), delay);
            }
            onMessage?.(nativeEvent.data);
          }}
          onLoadEnd={() => {
            if (!isScripted) setReady(true);
          }}
          style={styles.page}
          testID="web-app"
        />
      )}
      {!isReady && cover}
    </View>
  );
};

const styles = StyleSheet.create({ screen: { flex: 1 }, page: { flex: 1 } });
