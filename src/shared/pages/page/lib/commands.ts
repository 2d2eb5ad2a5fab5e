import { decodeCommand } from '@/shared/messages/codec';

declare global {
  interface Window {
    /** The web view's channel to the app. */
    ReactNativeWebView?: { postMessage(frame: string): void };
  }
}

/** Calls back for every frame from the app, with its key and its value as text. */
export const onCommand = (listener: (key: string, value: string) => void): void => {
  const receive = (event: Event) => {
    const { data, source } = event as MessageEvent;
    // Web views name no source, the browser's host is our parent. Embedded videos also post here.
    const isFromApp = !source || source === window.parent;
    if (!isFromApp || typeof data !== 'string') return;
    const { key, value } = decodeCommand(data);
    listener(key, value);
  };
  // iOS delivers to the window, Android to the document; neither to both.
  window.addEventListener('message', receive);
  document.addEventListener('message', receive);
};
