/** Browsers show no PDF file in a frame that they hold back, nor in any frame inside it. */
import { createElement, useEffect, useRef, useState } from 'react';
import { askBeforeLeaving } from '../browser-leave';
import { openAddress } from '../open-outside';
import { PdfView } from '../pdf-view';
import { Failed } from './Failed';

/**
 * Only a guess, which anybody can bring about: nothing may be trusted for it. A name `inQuery` is that
 * of a download, unless the page is a viewer that draws the file itself.
 */
export const namesPdf = (address: string, inQuery = false): boolean => {
  try {
    const { protocol, pathname, search } = new URL(address);
    const isDownload = inQuery && /\.pdf\b/i.test(search) && !/view/i.test(pathname);
    return /^https?:$/.test(protocol) && (isDownload || /\.pdf\b[^.]*$/i.test(pathname));
  } catch {
    return false;
  }
};

/** Whatever the address serves is taken for a PDF file, and never runs as a page. */
export const OutsidePdf = ({ address, onEnd }: { address: string; onEnd?: () => void }) => {
  const [isFailed, setFailed] = useState(false);
  // The browser's viewer opens a file's links in the whole tab: the pupil is asked first.
  useEffect(() => (isFailed ? undefined : askBeforeLeaving()), [isFailed]);
  // Most sites let no other read their files.
  if (isFailed) {
    const open = () => void openAddress(address).catch(() => undefined);
    return <Failed text="Không xem được tài liệu ở đây" button="Mở tài liệu" onPress={open} />;
  }
  const fail = () => {
    setFailed(true);
    onEnd?.();
  };
  return <PdfView address={address} fit="width" onLoad={() => onEnd?.()} onError={fail} />;
};

export type Framed = { address: string; place: Element };

/** Takes the files out that a page of ours frames. An empty frame keeps the place of each. */
export const takeFramedPdfs = (page: Document): Framed[] =>
  [
    ...page.querySelectorAll<HTMLIFrameElement | HTMLObjectElement>('iframe, embed, object'),
  ].flatMap(frame => {
    const address = 'data' in frame ? frame.data : frame.src;
    if (!namesPdf(address, true)) return [];
    const place = page.createElement('iframe');
    for (const name of ['id', 'class', 'style', 'width', 'height']) {
      const value = frame.getAttribute(name);
      if (value) place.setAttribute(name, value);
    }
    frame.replaceWith(place);
    return { address, place };
  });

/** Lies over the page, and follows its place there. */
export const FramedPdf = ({ address, place }: Framed) => {
  const box = useRef<HTMLDivElement>(null);
  useEffect(() => {
    let next: number;
    // No one event tells of all that moves it: scrolling, pictures, formulas.
    const follow = () => {
      const now = place.getBoundingClientRect();
      for (const side of ['left', 'top', 'width', 'height'] as const) {
        box.current?.style.setProperty(side, `${now[side]}px`);
      }
      next = requestAnimationFrame(follow);
    };
    follow();
    return () => cancelAnimationFrame(next);
  }, [place]);
  const style = { position: 'absolute', display: 'flex', overflow: 'hidden' };
  return createElement('div', { ref: box, style }, <OutsidePdf address={address} />);
};
