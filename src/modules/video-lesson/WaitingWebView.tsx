import { type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { WebView, type WebViewSource } from '@/platform/web-view';

type Props = { source: WebViewSource; outside?: boolean; wait: ReactNode };

/** A page with `wait` over it while it loads, and again while a link in it does. */
export const WaitingWebView = ({ source, outside, wait }: Props) => {
  const [isLoading, setLoading] = useState(true);
  return (
    <View style={{ flex: 1 }}>
      <WebView
        source={source}
        outside={outside}
        autoplay
        showsVerticalScrollIndicator={false}
        onLoadStart={() => setLoading(true)}
        onLoadEnd={() => setLoading(false)}
      />
      {isLoading && wait}
    </View>
  );
};
