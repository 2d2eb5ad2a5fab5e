import { PAGE_SHOWN } from '../../shown';

/** Sent by the last script of every page. */
const READY = 'question-ready';

/**
 * Calls back once all of the question is there, in the order of the calls. A page that waited for
 * its question has been ready for long as jQuery and the browser see it: `$(…)` would call too soon.
 */
export const whenReady = (listener: () => void): void =>
  document.addEventListener(READY, listener, { once: true });

export const tellReady = (): void => {
  document.dispatchEvent(new Event(READY));
};

/** Once all is set: whatever stood in the page's place may go. */
export const tellShown = (): void => window.ReactNativeWebView?.postMessage(PAGE_SHOWN);
