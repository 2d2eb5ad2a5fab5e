import { useImperativeHandle, useMemo, useRef, useState } from 'react';
import { Platform } from 'react-native';
import { WebView as NativeWebView } from 'react-native-webview';
import type {
  ShouldStartLoadRequest,
  WebViewNavigation,
} from 'react-native-webview/lib/WebViewTypes';
import { openAddress } from '../open-outside';
import { announced, atHead, createChannel, handing } from './channel';
import { Failed } from './Failed';
import { KeyboardRoom } from './KeyboardRoom';
import type { TakesScripts, WebViewComponent, WebViewSource } from './types';

export type { WebViewHandle, WebViewProps, WebViewSource } from './types';

/** Android asks about the page itself alone; iOS also about its first load and embedded videos. */
const isLeaving = ({ url, isTopFrame }: ShouldStartLoadRequest, baseUrl = '') =>
  /^(https?|mailto|tel):/i.test(url) &&
  (Platform.OS === 'android' ||
    (isTopFrame && withoutPlace(url).toLowerCase() !== baseUrl.toLowerCase()));

/** Others belong to apps, and no web view opens them. */
const OPENED = /^(https?|mailto|tel|about|blob|data|javascript):/i;

/** Phones refuse plain addresses. The sample services on the developer's machine have no other. */
const secured = (url: string) => url.replace(/^http:(?!\/\/localhost)/i, 'https:');

const withoutPlace = (url: string) => url.replace(/#.*/s, '');

/** On iPhones a link to a place in the page counts as a load, one that never ends. */
const isWithin = (page: string, { url, navigationType }: WebViewNavigation) =>
  Platform.OS === 'ios' &&
  navigationType !== 'reload' &&
  url.includes('#') &&
  withoutPlace(url) === withoutPlace(page);

const isTapped = ({ navigationType }: ShouldStartLoadRequest) =>
  Platform.OS === 'android' || navigationType === 'click';

/** Beside our own pages lies no file for a link without its scheme. iPhones ask about places, too. */
const isDead = (request: ShouldStartLoadRequest) =>
  !OPENED.test(request.url) &&
  isTapped(request) &&
  (Platform.OS === 'android' || !request.url.includes('#'));

/**
 * On a page of others: what the phone's browser or another app has to open. A frame in it may be an
 * advertisement's, and leads nowhere. Android names its frames alone.
 */
const needsPhone = ({ url, isTopFrame }: ShouldStartLoadRequest) =>
  isTopFrame !== false &&
  (!OPENED.test(url) || secured(url) !== url || /^(mailto|tel):/i.test(url));

/**
 * Every frame may speak to the app, a guest's as well as the page's own. So each frame of text begins
 * with a word that only the page can read.
 */
const signed = (source: WebViewSource, word: string): WebViewSource =>
  'html' in source
    ? {
        ...source,
        html: atHead(
          source.html,
          `<script>(function (app) {
  window.ReactNativeWebView = {
    postMessage: function (text) { app.postMessage('${word}' + text); }
  };
})(window.ReactNativeWebView);</script>`,
        ),
      }
    : source;

const createWord = () => `${Math.random()}${Math.random()} `;

const openOutside = (url: string) => void openAddress(url).catch(() => undefined);

export const takesScripts: TakesScripts = () => true;

const Page: WebViewComponent = ({
  ref,
  source,
  onMessage,
  onLoadStart,
  onLoadEnd,
  onHistory,
  onRestart,
  shouldStartLoad,
  autoplay,
  outside,
  inert: _inert,
  ...props
}) => {
  const view = useRef<NativeWebView<object>>(null);
  const [channel] = useState(() => createChannel(text => view.current?.postMessage(text)));
  const [word] = useState(createWord);
  const page = useMemo(
    () =>
      outside && 'uri' in source ? { uri: secured(source.uri) } : signed(announced(source), word),
    [outside, source, word],
  );
  // Phones short of memory end the pages of apps in the background: only a new view draws again.
  const [round, setRound] = useState(0);
  /** Its address, as far as the system has told. */
  const place = useRef('');
  const restart = () => {
    place.current = '';
    setRound(number => number + 1);
    onRestart?.();
  };

  // A link in a page that we build would take the question's place, and so would a guest's page.
  const isOwn = 'html' in source;
  const mayLoad = (request: ShouldStartLoadRequest) => {
    const { url } = request;
    if (isOwn && isDead(request)) return false;
    if (shouldStartLoad) return shouldStartLoad(url);
    if (isOwn) {
      if (!isLeaving(request, source.baseUrl)) return true;
      if (isTapped(request)) openOutside(url);
      return false;
    }
    if (!outside || !needsPhone(request)) return true;
    // A browser leads from the page to the app, or shows it without.
    const shown = /^http/i.test(place.current) ? place.current : secured(source.uri);
    openOutside(OPENED.test(url) ? url : shown);
    // iPhones don't tell that the load is over.
    onLoadEnd?.();
    return false;
  };

  const isAsked = useRef(false);
  const begin = () => {
    isAsked.current = false;
    channel.close();
    onLoadStart?.();
  };
  const hearStart = (load: WebViewNavigation) => {
    const before = place.current;
    place.current = load.url;
    if (isOwn || Platform.OS !== 'android') {
      if (!isWithin(before, load)) begin();
      return;
    }
    // Android also counts each step that a page takes in its history. Only the page knows.
    isAsked.current = true;
    view.current?.injectJavaScript(
      `if (document.readyState !== 'complete') window.ReactNativeWebView.postMessage('${word}'); true;`,
    );
  };
  const hearEnd = ({ url, title }: { url: string; title: string }) => {
    place.current = url;
    isAsked.current = false;
    channel.loaded();
    onLoadEnd?.(title);
  };

  const receive = (text: string) => {
    if (isOwn) {
      if (text.startsWith(word)) channel.receive(text.slice(word.length), onMessage);
    } else if (text !== word) channel.receive(text, onMessage);
    else if (isAsked.current) begin();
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
      clearCache: () => view.current?.clearCache?.(true),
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
      onLoadStart={({ nativeEvent }) => hearStart(nativeEvent)}
      onLoadEnd={({ nativeEvent }) => hearEnd(nativeEvent)}
      onNavigationStateChange={({ canGoBack }) => onHistory?.(canGoBack)}
      renderError={() => <Failed onPress={() => view.current?.reload()} />}
      onContentProcessDidTerminate={restart}
      onRenderProcessGone={restart}
      onMessage={({ nativeEvent }) => receive(nativeEvent.data)}
      onShouldStartLoadWithRequest={mayLoad}
      // Without it, a link that asks for a window of its own loads like any other.
      onOpenWindow={
        isOwn && !shouldStartLoad ? event => openOutside(event.nativeEvent.targetUrl) : undefined
      }
      {...props}
    />
  );
};

export const WebView: WebViewComponent = props => (
  <KeyboardRoom>
    <Page {...props} />
  </KeyboardRoom>
);
