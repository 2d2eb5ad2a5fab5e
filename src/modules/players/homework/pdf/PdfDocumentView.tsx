import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { PdfDocument } from '@/shared/widgets/PdfDocument';

/** Some addresses come without their scheme. */
const withScheme = (address: string) => (address.includes('http') ? address : `https:${address}`);

export const PdfDocumentView = memo(({ data }: { data?: string }) =>
  data ? <PdfDocument address={withScheme(data)} /> : <View style={styles.empty} />,
);

const styles = StyleSheet.create({ empty: { flex: 1 } });
