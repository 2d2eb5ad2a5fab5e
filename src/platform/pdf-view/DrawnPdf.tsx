import { createElement, useEffect, useRef, useState } from 'react';
import type { PdfViewProps } from './types';
import type { pdfViewer } from './viewer.web';
import { Waiting } from './Waiting';

type Props = Pick<PdfViewProps, 'fit' | 'onLoad' | 'onError'> & {
  file: string;
  page: number;
  turned?: { page: number };
};

const PAGE = `<!DOCTYPE html><html lang="vi"><meta charset="utf-8"><title>PDF</title>
<link rel="stylesheet" href="/pdf/viewer.css">
<div style="position:absolute;inset:0;overflow:auto;background:#d4d4d7"><div class="pdfViewer"></div></div>
<script type="module" src="/pdf/viewer.js"></script>`;

const viewerIn = (frame: HTMLIFrameElement | null) =>
  (frame?.contentWindow as { pdfViewer?: typeof pdfViewer } | null)?.pdfViewer;

/** The pages, drawn by a library that comes with the first document. */
export const DrawnPdf = ({ file, fit, page, turned, onLoad, onError }: Props) => {
  const frame = useRef<HTMLIFrameElement>(null);
  const [isDrawn, setDrawn] = useState(false);
  useEffect(() => {
    if (turned) viewerIn(frame.current)?.turnTo(turned.page);
  }, [turned]);

  const show = async () => {
    const isShown = await viewerIn(frame.current)
      ?.show(file, fit, turned?.page ?? page)
      .then(
        () => true,
        () => false,
      );
    if (!frame.current) return;
    if (!isShown) return onError?.();
    setDrawn(true);
    onLoad?.();
  };
  return (
    <>
      {createElement('iframe', {
        ref: frame,
        title: 'PDF',
        srcDoc: PAGE,
        style: { border: 0, width: '100%', height: '100%', flex: 1 },
        onLoad: show,
      })}
      {!isDrawn && <Waiting />}
    </>
  );
};
