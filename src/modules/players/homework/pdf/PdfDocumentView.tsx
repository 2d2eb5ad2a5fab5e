import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { withScheme } from '@/shared/webAddress';
import { PdfDocument } from '@/shared/widgets/PdfDocument';

export const PdfDocumentView = memo(({ data }: { data?: string }) =>
  data ? <PdfDocument address={withScheme(data)} /> : <View style={styles.empty} />,
);

const styles = StyleSheet.create({ empty: { flex: 1 } });
