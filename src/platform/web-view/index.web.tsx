import {
  createElement,
  useEffect,
  useImperativeHandle,
  useLayoutEffect,
  useMemo,
  useRef,
  useState,
} from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { openAddress } from '../open-outside';
import { announced, atHead, createChannel, handing } from './channel';
import { KEEP_LIBRARIES, LACKS_SCRIPT } from './keptLibraries';
import { type Framed, FramedPdf, namesPdf, OutsidePdf, takeFramedPdfs } from './OutsidePdf';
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
${KEEP_LIBRARIES}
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
 * tab to a false sign-in.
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
const sandboxOf = (source: WebViewSource) =>
  'uri' in source && takesScripts(source.uri) ? undefined : FREE;

/** Many sites refuse frames, and nobody learns of it: the browser draws a grey box. */
const WayOut = ({ address }: { address: string }) => (
  <Pressable
    role="link"
    onPress={() => void openAddress(address).catch(() => undefined)}
    style={styles.wayOut}
  >
    <Text style={styles.wayOutText}>Mở trong tab mới</Text>
  </Pressable>
);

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
  outside,
  scrollEnabled = true,
  inert,
  testID,
}) => {
  const frame = useRef<HTMLIFrameElement>(null);
  const [round, setRound] = useState(0);
  /** Handed to a page that lacks a library: the document is opened in its place. */
  const [handed, setHanded] = useState<{ to: WebViewSource; html: string }>();
  const html = handed?.to === source ? handed.html : undefined;
  const document = useMemo(
    () => ({
      sandbox: sandboxOf(source),
      ...asDocument(announced(html === undefined ? source : { ...source, html })),
    }),
    [source, html],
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

  const [pdfs, setPdfs] = useState<Framed[]>();
  const showPdfs = () => {
    const own = 'html' in source && frame.current?.contentDocument;
    const found = own ? takeFramedPdfs(own) : [];
    setPdfs(found.length > 0 ? found : undefined);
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
    const isWhole = () => !(LACKS_SCRIPT in (frame.current?.contentWindow ?? {}));
    return { run, isWhole, channel: createChannel(deliver) };
  });

  useImperativeHandle(
    ref,
    () => ({
      postMessage: page.channel.send,
      injectJavaScript: page.run,
      hand: (text, taker) => {
        page.channel.hand();
        if (page.isWhole()) page.run(handing(text, taker));
        else setHanded({ to: source, html: text });
      },
      reload: () => setRound(number => number + 1),
      goBack: () => {},
      clearCache: () => {},
    }),
    [page, source],
  );

  // biome-ignore lint/correctness/useExhaustiveDependencies: a new source is a new page.
  useEffect(() => {
    page.channel.close();
    onLoadStart?.();
  }, [page, source, round]);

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

  if ('uri' in source && document.sandbox && namesPdf(source.uri)) {
    return (
      <View style={[styles.view, style]} testID={testID}>
        <OutsidePdf key={`${round} ${source.uri}`} address={source.uri} onEnd={onLoadEnd} />
      </View>
    );
  }
  return (
    <View style={[styles.view, style]} testID={testID}>
      {createElement('iframe', {
        // A frame that goes on to another document puts a step into the tab's history.
        key: html === undefined ? round : `${round} handed`,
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
          showPdfs();
          // Pages that aren't ours learn only here how to speak.
          if (injectedJavaScript) page.run(`${'uri' in source ? SPEAK : ''}${injectedJavaScript}`);
          onLoadEnd?.();
        },
      })}
      {pdfs?.map((pdf, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a page may frame one file twice.
        <FramedPdf key={`${index} ${pdf.address}`} {...pdf} />
      ))}
      {outside && 'uri' in source && document.sandbox && <WayOut address={source.uri} />}
    </View>
  );
};

const styles = StyleSheet.create({
  view: { flex: 1, overflow: 'hidden' },
  wayOut: { height: 44, alignItems: 'center', justifyContent: 'center', backgroundColor: '#fff' },
  wayOutText: {
    fontSize: 14,
    fontWeight: 'bold',
    textDecorationLine: 'underline',
    color: '#2b4182',
  },
});
