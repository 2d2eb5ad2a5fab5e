import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { PdfView } from '@/platform/pdf-view';

/** Some addresses come without their scheme. */
const withScheme = (address: string) => (address.includes('http') ? address : `https:${address}`);

export const PdfDocumentView = memo(({ data }: { data?: string }) =>
  data ? <PdfView address={withScheme(data)} /> : <View style={styles.empty} />,
);

const styles = StyleSheet.create({ empty: { flex: 1 } });
