import { useImperativeHandle, useMemo, useRef, useState } from 'react';
import { WebView as NativeWebView } from 'react-native-webview';
import { announced, createChannel } from './channel';
import type { WebViewComponent } from './types';

export type { WebViewHandle, WebViewProps, WebViewSource } from './types';

export const WebView: WebViewComponent = ({
  ref,
  source,
  onMessage,
  onLoadStart,
  onLoadEnd,
  onRestart,
  shouldStartLoad,
  autoplay,
  ...props
}) => {
  const view = useRef<NativeWebView<object>>(null);
  const [channel] = useState(() => createChannel(text => view.current?.postMessage(text)));
  const page = useMemo(() => announced(source), [source]);
  // Phones short of memory end the pages of apps in the background: only a new view draws again.
  const [round, setRound] = useState(0);
  const restart = () => {
    setRound(number => number + 1);
    onRestart?.();
  };

  useImperativeHandle(
    ref,
    () => ({
      postMessage: channel.send,
      injectJavaScript: script => view.current?.injectJavaScript(script),
      reload: () => view.current?.reload(),
    }),
    [channel],
  );

  return (
    <NativeWebView<object>
      key={round}
      ref={view}
      source={page}
      originWhitelist={['*']}
      allowFileAccess
      allowFileAccessFromFileURLs
      textZoom={100}
      setSupportMultipleWindows={false}
      mediaPlaybackRequiresUserAction={!autoplay}
      allowsInlineMediaPlayback
      onLoadStart={() => {
        channel.close();
        onLoadStart?.();
      }}
      onLoadEnd={() => {
        // Pages of others don't announce themselves.
        channel.open();
        onLoadEnd?.();
      }}
      onContentProcessDidTerminate={restart}
      onRenderProcessGone={restart}
      onMessage={event => channel.receive(event.nativeEvent.data, onMessage)}
      onShouldStartLoadWithRequest={shouldStartLoad && (({ url }) => shouldStartLoad(url))}
      {...props}
    />
  );
};
