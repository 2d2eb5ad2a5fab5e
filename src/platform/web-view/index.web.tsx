import {
  createElement,
  useEffect,
  useImperativeHandle,
  useLayoutEffect,
  useMemo,
  useRef,
  useState,
} from 'react';
import { StyleSheet, View } from 'react-native';
import { announced, atHead, createChannel, handing } from './channel';
import type { TakesScripts, WebViewComponent, WebViewSource } from './types';

export type { WebViewHandle, WebViewProps, WebViewSource } from './types';

/**
 * A browser doesn't tell where a page of another origin goes. Pages that end a sign-on say it
 * themselves, with this word before their address.
 */
const ARRIVED = 'velmora-page-at:';

const SPEAK = `window.ReactNativeWebView = {
  postMessage: function (text) { window.parent.postMessage(String(text), '*'); }
};`;

const CHANNEL = `<script>${SPEAK}
// A link would take the question's place. Heard first: a locked question lets no tap out.
document.addEventListener('click', function (event) {
  var link = event.target.closest('a[href]');
  if (link && /^http/.test(link.protocol)) link.target = '_blank';
}, true);</script>`;

const asDocument = (source: WebViewSource): { srcDoc: string } | { src: string } => {
  if ('uri' in source) return { src: source.uri };
  const base = source.baseUrl && `<base href="${new URL(source.baseUrl, `${location.origin}/`)}">`;
  return { srcDoc: atHead(source.html, `${base ?? ''}${CHANNEL}`) };
};

export const takesScripts: TakesScripts = url =>
  new URL(url, location.href).origin === location.origin;

/**
 * All that a page may do but one: an outside page, also inside one of ours, must not lead the whole
 * tab to a false sign-in. Browsers show no PDF file in a frame that they hold back in any way.
 */
const FREE = [
  'allow-downloads',
  'allow-forms',
  'allow-modals',
  'allow-orientation-lock',
  'allow-pointer-lock',
  'allow-popups',
  'allow-popups-to-escape-sandbox',
  'allow-presentation',
  'allow-same-origin',
  'allow-scripts',
  'allow-storage-access-by-user-activation',
].join(' ');
const sandboxOf = (source: WebViewSource) => {
  const text = 'uri' in source ? source.uri.replace(/[?#].*/s, '') : source.html;
  const isOwnSite = 'uri' in source && takesScripts(source.uri);
  return isOwnSite || /\.pdf\b/i.test(text) ? undefined : FREE;
};

export const WebView: WebViewComponent = ({
  ref,
  source,
  style,
  onMessage,
  onLoadStart,
  onLoadEnd,
  injectedJavaScript,
  shouldStartLoad,
  autoplay,
  scrollEnabled = true,
  inert,
  testID,
}) => {
  const frame = useRef<HTMLIFrameElement>(null);
  const [round, setRound] = useState(0);
  const document = useMemo(
    () => ({ sandbox: sandboxOf(source), ...asDocument(announced(source)) }),
    [source],
  );

  const mayLoad = useRef(shouldStartLoad);
  mayLoad.current = shouldStartLoad;
  const holdLinks = () => {
    if (!('html' in source)) return;
    frame.current?.contentDocument?.addEventListener('click', event => {
      const link = (event.target as Element).closest<HTMLAnchorElement>('a[href]');
      if (link && mayLoad.current?.(link.href) === false) event.preventDefault();
    });
  };

  const [page] = useState(() => {
    // Pages of another origin can't be reached; phones can do that, so the caller needn't know.
    const run = (script: string) => {
      const target = frame.current?.contentWindow as { eval?: (text: string) => void } | null;
      try {
        target?.eval?.(script);
      } catch {}
    };
    const deliver = (data: string) => {
      // Not `postMessage`: question pages put a function of their own in its place.
      const target = frame.current?.contentWindow as (Window & typeof globalThis) | null;
      try {
        target?.dispatchEvent(new target.MessageEvent('message', { data, source: window }));
      } catch {
        target?.postMessage(data, '*');
      }
    };
    return { run, channel: createChannel(deliver) };
  });

  useImperativeHandle(
    ref,
    () => ({
      postMessage: page.channel.send,
      injectJavaScript: page.run,
      hand: (html, taker) => {
        page.channel.hand();
        page.run(handing(html, taker));
      },
      reload: () => setRound(number => number + 1),
      goBack: () => {},
      clearCache: () => {},
    }),
    [page],
  );

  // biome-ignore lint/correctness/useExhaustiveDependencies: a new document is a new page.
  useEffect(() => {
    page.channel.close();
    onLoadStart?.();
  }, [page, document, round]);

  // Before the caller's own effects: a page that is handed a document may answer at once.
  useLayoutEffect(() => {
    const receive = ({ data, source: sender, origin }: MessageEvent) => {
      if (sender !== frame.current?.contentWindow || typeof data !== 'string') return;
      if (!data.startsWith(ARRIVED)) {
        page.channel.receive(data, onMessage);
        return;
      }
      const url = data.slice(ARRIVED.length);
      if (new URL(url).origin !== origin) return;
      // It has gone already. What can be done is to begin again.
      if (shouldStartLoad?.(url) === false) setRound(number => number + 1);
    };
    window.addEventListener('message', receive);
    return () => window.removeEventListener('message', receive);
  }, [page, onMessage, shouldStartLoad]);

  return (
    <View style={[styles.view, style]} testID={testID}>
      {createElement('iframe', {
        key: round,
        ref: frame,
        title: 'WebView',
        inert,
        ...document,
        allow: autoplay ? 'autoplay; fullscreen' : 'fullscreen',
        scrolling: scrollEnabled ? undefined : 'no',
        style: { border: 0, width: '100%', height: '100%', flex: 1 },
        onLoad: () => {
          page.channel.loaded();
          holdLinks();
          // Pages that aren't ours learn only here how to speak.
          if (injectedJavaScript) page.run(`${'uri' in source ? SPEAK : ''}${injectedJavaScript}`);
          onLoadEnd?.();
        },
      })}
    </View>
  );
};

const styles = StyleSheet.create({ view: { flex: 1, overflow: 'hidden' } });
