import { prepareZXingModule } from 'barcode-detector';
import { useEffect, useImperativeHandle, useRef } from 'react';
import { offerCommands } from '../browser-commands';
import { QrScanner as Camera, readQrPicture } from './Scanner';
import type { QrScannerComponent, QrScannerHandle } from './types';

export type { QrScannerHandle, QrScannerProps } from './types';
export { readQrPicture };

let isFetched = false;

/** Else browsers without a reader of their own fetch one from a public network. Forgets an earlier one. */
const prepare = () => {
  const locateFile = (name: string) => {
    isFetched = true;
    return `/scanner/${name}`;
  };
  prepareZXingModule({ overrides: { locateFile } });
};
prepare();

let scan: ((text: string) => void) | undefined;

/** The camera's scanner, which `__velmora.scanCode('https://…')` can hold a code before. */
export const QrScanner: QrScannerComponent = ({ ref, onRead, ...props }) => {
  const camera = useRef<QrScannerHandle>(null);
  const isAwake = useRef(true);
  const read = (text: string) => {
    if (!isAwake.current) return;
    isAwake.current = false;
    onRead(text);
  };
  useImperativeHandle(ref, () => ({
    wake: () => {
      isAwake.current = true;
      camera.current?.wake();
    },
  }));
  useEffect(() => {
    // Without a line it didn't come, and the package would never ask again.
    if (isFetched) prepareZXingModule({ fireImmediately: true }).catch(prepare);
  }, []);
  useEffect(() => {
    scan = read;
    return () => {
      scan = undefined;
    };
  });
  return <Camera ref={camera} onRead={read} {...props} />;
};

offerCommands({ scanCode: (text: string) => scan?.(text) });
