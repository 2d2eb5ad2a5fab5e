import { createElement, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { hasMouse } from '../device-info';
import { DrawnPdf } from './DrawnPdf';
import type { PdfViewComponent } from './types';
import { Waiting } from './Waiting';

export type { PdfHandle, PdfViewProps } from './types';

const load = async (address: string, signal: AbortSignal): Promise<string> => {
  const reply = await fetch(address, { signal });
  if (!reply.ok) throw new Error(`The document came with status ${reply.status}`);
  // Some storage calls every file a stream of bytes, which a browser would save instead.
  return URL.createObjectURL(new Blob([await reply.blob()], { type: 'application/pdf' }));
};

/**
 * Android phones' browsers have no viewer for a frame. Safari's engine never tells that a document has
 * come, and iPads show its first page alone. Every browser there has this engine, and an iPad calls
 * itself a Mac.
 */
const drawsPages = () =>
  navigator.vendor.startsWith('Apple') || navigator.pdfViewerEnabled === false;

/** The browser's own viewer, in a frame. It alone decides about annotations and zoom. */
export const PdfView: PdfViewComponent = ({
  ref,
  address,
  fit: wanted = 'page',
  page = 1,
  onLoad,
  onError,
  style,
  testID,
}) => {
  const [file, setFile] = useState<string>();
  const [turned, setTurned] = useState<{ page: number; round: number }>();
  useImperativeHandle(
    ref,
    () => ({
      // Asked for the same page twice, the viewer would stay where the reader has scrolled to.
      showPage: number => setTurned(before => ({ page: number, round: (before?.round ?? 0) + 1 })),
    }),
    [],
  );

  // On a computer's low window a whole page is too small to read.
  const fit = hasMouse ? 'width' : wanted;

  const failed = useRef(onError);
  failed.current = onError;
  useEffect(() => {
    // What nobody waits for any more would take half the line from the next.
    const loading = new AbortController();
    let made: string | undefined;
    setFile(undefined);
    setTurned(undefined);
    load(address, loading.signal).then(
      found => {
        made = found;
        if (loading.signal.aborted) URL.revokeObjectURL(found);
        else setFile(found);
      },
      () => {
        if (!loading.signal.aborted) failed.current?.();
      },
    );
    return () => {
      loading.abort();
      if (made) URL.revokeObjectURL(made);
    };
  }, [address]);

  const place = `page=${turned?.page ?? page}&view=${fit === 'width' ? 'FitH' : 'Fit'}`;
  return (
    <View style={[styles.view, style]} testID={testID}>
      <View style={[styles.view, hasMouse && styles.readable]}>
        {file && drawsPages() && <DrawnPdf {...{ file, fit, page, turned, onLoad, onError }} />}
        {file &&
          !drawsPages() &&
          createElement('iframe', {
            key: turned?.round,
            title: 'PDF',
            src: `${file}#toolbar=0&navpanes=0&${place}`,
            style: { border: 0, width: '100%', height: '100%', flex: 1 },
            onLoad,
          })}
        {!file && <Waiting />}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  view: { flex: 1, overflow: 'hidden' },
  readable: { width: '100%', maxWidth: 960, alignSelf: 'center' },
});
