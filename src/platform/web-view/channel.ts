import type { WebViewProps, WebViewSource } from './types';

/** The first frame of every page that we build: from here on it hears the app. */
const LISTENING = 'velmora-page-listens';

// After the page's own ready handlers, long before its last picture has come.
const ANNOUNCE = `<script>document.addEventListener('DOMContentLoaded', function () {
  setTimeout(function () { window.ReactNativeWebView.postMessage('${LISTENING}'); });
});</script>`;

export const announced = (source: WebViewSource): WebViewSource =>
  'html' in source ? { ...source, html: source.html + ANNOUNCE } : source;

/** Holds frames back until the page can hear them: a lost "show the answer" can't be repeated. */
export const createChannel = (deliver: (text: string) => void) => {
  let waiting: string[] | undefined = [];
  const open = () => {
    const texts = waiting ?? [];
    waiting = undefined;
    texts.forEach(deliver);
  };
  return {
    /** The page is gone, and with it whatever was meant for it. */
    close: () => {
      waiting = [];
    },
    open,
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
