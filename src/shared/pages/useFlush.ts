import { type RefObject, useEffect, useMemo } from 'react';
import type { WebViewHandle } from '@/platform/web-view';

const FLUSHED = 'velmora-flushed';
/** Milliseconds. A page that isn't there yet never answers. */
const LONGEST_FLUSH = 1_000;
/** One that the pupil has written in does, but an old phone may be busy with the next one's formulas. */
const LONGEST_FLUSH_SHOWN = 5_000;

// Text boxes report when they are left.
const FLUSH = `try { document.activeElement.blur(); } catch (error) {}
window.ReactNativeWebView.postMessage('${FLUSHED}'); true;`;

/** Of every page on the screen. */
const flushes = new Set<() => Promise<void>>();

/**
 * Every page reports what is still being typed, before a screen comes that the pupil didn't ask for: a
 * message's, or the sign-in's at the end of the session.
 */
export const flushPages = async (): Promise<void> => {
  await Promise.all([...flushes].map(flush => flush()));
};

/**
 * For views of pages with text boxes, before they are left or their answers handed in. `isShown` tells
 * whether the pupil can have written in it.
 */
export const useFlush = (view: RefObject<WebViewHandle | null>, isShown: RefObject<boolean>) => {
  const page = useMemo(() => {
    /** Whoever waits, the first one first: one may ask while another still does. */
    const waiting: (() => void)[] = [];
    return {
      /** Resolves once the page has reported whatever is still being typed. */
      flush: () =>
        new Promise<void>(resolve => {
          const done = () => {
            clearTimeout(timer);
            waiting.splice(waiting.indexOf(done), 1);
            resolve();
          };
          const timer = setTimeout(done, isShown.current ? LONGEST_FLUSH_SHOWN : LONGEST_FLUSH);
          waiting.push(done);
          view.current?.injectJavaScript(FLUSH);
        }),
      /** Give it every message of the page: true for those that are no one else's. */
      isAnswer: (data: string): boolean => {
        if (data !== FLUSHED) return false;
        waiting[0]?.();
        return true;
      },
    };
  }, [view, isShown]);
  useEffect(() => {
    flushes.add(page.flush);
    return () => {
      flushes.delete(page.flush);
    };
  }, [page]);
  return page;
};
