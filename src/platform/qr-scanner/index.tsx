export { QrScanner, readQrPicture } from './Scanner';
export type { QrScannerHandle, QrScannerProps } from './types';
