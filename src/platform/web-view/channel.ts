import type { WebViewProps, WebViewSource } from './types';

/** The first frame of every page that we build: from here on it hears the app. */
const LISTENING = 'velmora-page-listens';

// After the page's own ready handlers, long before its last picture has come.
const ANNOUNCE = `<script>(function () {
  function tell() {
    setTimeout(function () { window.ReactNativeWebView.postMessage('${LISTENING}'); });
  }
  if (document.readyState === 'loading') document.addEventListener('DOMContentLoaded', tell);
  else tell();
})();</script>`;

export const announced = (source: WebViewSource): WebViewSource =>
  'html' in source ? { ...source, html: source.html + ANNOUNCE } : source;

const HEAD = /<head\b[^>]*>/i;

/** Before anything that the page names or says. */
export const atHead = (html: string, first: string): string =>
  HEAD.test(html)
    ? html.replace(HEAD, tag => tag + first)
    : `<!DOCTYPE html><html><head>${first}</head><body>${html}</body></html>`;

/** The script that hands a document to the page's own function `taker`. */
export const handing = (html: string, taker: string): string =>
  `${taker}(${JSON.stringify(html + ANNOUNCE)}); true;`;

/** Holds frames back until the page can hear them: a lost "show the answer" can't be repeated. */
export const createChannel = (deliver: (text: string) => void) => {
  let waiting: string[] | undefined = [];
  let isHanded = false;
  const open = () => {
    const texts = waiting ?? [];
    waiting = undefined;
    texts.forEach(deliver);
  };
  return {
    /** The page is gone, and with it whatever was meant for it. */
    close: () => {
      waiting = [];
      isHanded = false;
    },
    /** The page gets another document, which announces itself as the first one did. */
    hand: () => {
      waiting = [];
      isHanded = true;
    },
    /** Pages of others don't announce themselves. */
    loaded: () => {
      // A late word about the first document says nothing of the one that was handed over.
      if (!isHanded) open();
    },
    send: (text: string) => {
      if (waiting) waiting.push(text);
      else deliver(text);
    },
    receive: (data: string, onMessage: WebViewProps['onMessage']) => {
      if (data === LISTENING) open();
      else onMessage?.({ nativeEvent: { data } });
    },
  };
};
