import type { ReactElement, Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export type PdfHandle = {
  /** Turns to a page, counted from 1, wherever the reader is by now. */
  showPage(page: number): void;
};

export type PdfViewProps = {
  ref?: Ref<PdfHandle>;
  address: string;
  /** What of a page fills the view before the reader zooms. The whole page by default. */
  fit?: 'width' | 'page';
  /** The page to open at, counted from 1. */
  page?: number;
  /** Marks and notes that the document holds. Shown by default. */
  annotations?: boolean;
  onLoad?: () => void;
  onError?: () => void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

export type PdfViewComponent = (props: PdfViewProps) => ReactElement;
