import { useImperativeHandle, useLayoutEffect, useMemo, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import ReactNativeBlobUtil from 'react-native-blob-util';
import Pdf, { type PdfRef } from 'react-native-pdf';
import { cacheName } from './cacheName';
import type { PdfViewComponent } from './types';
import { Waiting } from './Waiting';

export type { PdfHandle, PdfViewProps } from './types';

const { fs } = ReactNativeBlobUtil;

type Loading = { lastRNBFTask?: { cancel(): void } | null };

export const PdfView: PdfViewComponent = ({
  ref,
  address,
  fit = 'page',
  page = 1,
  annotations = true,
  onLoad,
  onError,
  style,
  testID,
}) => {
  const view = useRef<PdfRef>(null);
  useImperativeHandle(ref, () => ({ showPage: number => view.current?.setPage(number) }), []);
  // The package loads on without its view, into the file of the next one.
  useLayoutEffect(() => () => (view.current as Loading | null)?.lastRNBFTask?.cancel(), []);
  const cacheFileName = cacheName(address);
  const source = useMemo(
    () => ({
      // iOS 16 asks for no address with other letters. What is encoded already stays so.
      uri: encodeURI(address).replace(/%25(?=[\da-f]{2})/gi, '%'),
      cache: true,
      cacheFileName,
    }),
    [address, cacheFileName],
  );
  // A file that can't be drawn would stay in the cache, and fail for ever.
  const forget = ({ name }: Error) => {
    if (name === 'ReactNativeBlobUtilCanceledFetch') return;
    fs.unlink(`${fs.dirs.CacheDir}/${cacheFileName}`).catch(() => undefined);
    onError?.();
  };
  return (
    <View style={[styles.view, style]} testID={testID}>
      <Pdf
        ref={view}
        source={source}
        page={page}
        fitPolicy={fit === 'width' ? 0 : 2}
        maxScale={2}
        enableAntialiasing
        enableAnnotationRendering={annotations}
        // The package would take any certificate.
        trustAllCerts={false}
        renderActivityIndicator={() => <Waiting />}
        onLoadComplete={onLoad}
        onError={forget}
        style={styles.view}
      />
    </View>
  );
};

const styles = StyleSheet.create({ view: { flex: 1 } });
