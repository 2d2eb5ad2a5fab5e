import { prepareZXingModule } from 'barcode-detector';
import { QrScanner, readQrPicture } from './Scanner';

export type { QrScannerHandle, QrScannerProps } from './types';
export { QrScanner, readQrPicture };

// Else browsers without a reader of their own fetch one from a public network.
prepareZXingModule({ overrides: { locateFile: (name: string) => `/scanner/${name}` } });
