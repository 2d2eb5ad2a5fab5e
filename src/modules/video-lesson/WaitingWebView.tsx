import { type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { WebView, type WebViewSource } from '@/platform/web-view';

/** A page with `wait` over it while it loads, and again while a link in it does. */
export const WaitingWebView = ({ source, wait }: { source: WebViewSource; wait: ReactNode }) => {
  const [isLoading, setLoading] = useState(true);
  return (
    <View style={{ flex: 1 }}>
      <WebView
        source={source}
        autoplay
        showsVerticalScrollIndicator={false}
        onLoadStart={() => setLoading(true)}
        onLoadEnd={() => setLoading(false)}
      />
      {isLoading && wait}
    </View>
  );
};
