import { useImperativeHandle, useMemo, useRef, useState } from 'react';
import { Platform } from 'react-native';
import { WebView as NativeWebView } from 'react-native-webview';
import type { ShouldStartLoadRequest } from 'react-native-webview/lib/WebViewTypes';
import { openAddress } from '../open-outside';
import { announced, createChannel, handing } from './channel';
import type { TakesScripts, WebViewComponent } from './types';

export type { WebViewHandle, WebViewProps, WebViewSource } from './types';

/** Android asks about the page itself alone; iOS also about its first load and embedded videos. */
const isLink = ({ url, isTopFrame, navigationType }: ShouldStartLoadRequest) =>
  /^(https?|mailto|tel):/i.test(url) &&
  (Platform.OS === 'android' || (isTopFrame && navigationType === 'click'));

const openOutside = (url: string) => void openAddress(url).catch(() => undefined);

export const takesScripts: TakesScripts = () => true;

export const WebView: WebViewComponent = ({
  ref,
  source,
  onMessage,
  onLoadStart,
  onLoadEnd,
  onHistory,
  onRestart,
  shouldStartLoad,
  autoplay,
  inert: _inert,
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

  // A link in a page that we build would take the question's place.
  const isOwn = 'html' in source;
  const mayLoad = (request: ShouldStartLoadRequest) => {
    if (shouldStartLoad) return shouldStartLoad(request.url);
    if (!isOwn || !isLink(request)) return true;
    openOutside(request.url);
    return false;
  };

  useImperativeHandle(
    ref,
    () => ({
      postMessage: channel.send,
      injectJavaScript: script => view.current?.injectJavaScript(script),
      hand: (html, taker) => {
        channel.hand();
        view.current?.injectJavaScript(handing(html, taker));
      },
      reload: () => view.current?.reload(),
      goBack: () => view.current?.goBack(),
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
      allowsFullscreenVideo
      onLoadStart={() => {
        channel.close();
        onLoadStart?.();
      }}
      onLoadEnd={({ nativeEvent }) => {
        channel.loaded();
        onLoadEnd?.(nativeEvent.title);
      }}
      onNavigationStateChange={({ canGoBack }) => onHistory?.(canGoBack)}
      onContentProcessDidTerminate={restart}
      onRenderProcessGone={restart}
      onMessage={event => channel.receive(event.nativeEvent.data, onMessage)}
      onShouldStartLoadWithRequest={mayLoad}
      // Without it, a link that asks for a window of its own loads like any other.
      onOpenWindow={
        isOwn && !shouldStartLoad ? event => openOutside(event.nativeEvent.targetUrl) : undefined
      }
      {...props}
    />
  );
};
