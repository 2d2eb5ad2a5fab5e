import { type ReactNode, type Ref, useEffect, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { takesScripts, WebView, type WebViewHandle } from '@/platform/web-view';
import { deviceStorage } from '@/shared/storage/deviceStorage';
import { signInAddress } from '@/shared/webAddress';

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
  const [token, setToken] = useState<string>();
  const [isReady, setReady] = useState(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => {
    void deviceStorage.getToken().then(stored => setToken(stored.token));
    return () => clearTimeout(timer.current);
  }, []);

  const isScripted = takesScripts(url);
  const isDrawn = needsToken ? Boolean(token) : token !== undefined;
  return (
    <View style={[styles.screen, { paddingTop: top, paddingBottom: bottom }, style]}>
      {header}
      {/* Not before the script is there: a page that was faster would get no token. */}
      {isDrawn && token !== undefined && (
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
