import { decodeCommand, splitFrame } from '@/shared/messages/codec';

declare global {
  interface Window {
    /** The web view's channel to the app. */
    ReactNativeWebView?: { postMessage(frame: string): void };
  }
}

const onFrame = (listener: (frame: string) => void): void => {
  const receive = (event: Event) => {
    const { data, source, isTrusted } = event as MessageEvent;
    // Embedded pages also post here, and one that has gone by then names no source either. The app's
    // scripts on phones make their event by hand, which no other frame can; in a browser the app is
    // our parent.
    const isFromApp = source ? source === window.parent : !isTrusted;
    if (!isFromApp || typeof data !== 'string') return;
    listener(data);
  };
  // iOS delivers to the window, Android to the document; neither to both.
  window.addEventListener('message', receive);
  document.addEventListener('message', receive);
};

/** Calls back for every frame from the app, with its key and its value as text. */
export const onCommand = (listener: (key: string, value: string) => void): void =>
  onFrame(frame => {
    const { key, value } = decodeCommand(frame);
    listener(key, value);
  });

/** For frames of two fields: all that stands behind the key is the value. */
export const onPlainCommand = (listener: (key: string, value: string) => void): void =>
  onFrame(frame => {
    const [key = '', value = ''] = splitFrame(frame);
    listener(key, value);
  });
