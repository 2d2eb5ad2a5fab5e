import type { ReactElement, ReactNode, Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export type QrScannerHandle = {
  /** Reads the next code. Without effect while it is reading. */
  wake(): void;
};

export type QrScannerProps = {
  ref?: Ref<QrScannerHandle>;
  /** Told one code. From then on the scanner reads nothing until it is woken. */
  onRead: (text: string) => void;
  torch?: boolean;
  /** Drawn over the camera's picture. */
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

/** Callers ask for the camera's permission before. */
export type QrScannerComponent = (props: QrScannerProps) => ReactElement;

/** The text of a picture's QR code, or undefined when it has none. */
export type ReadQrPicture = (address: string) => Promise<string | undefined>;
