import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PdfView, type PdfViewProps } from '@/platform/pdf-view';
import { LoadFailed } from './NoData';

/** A document that can be asked for again when it didn't come. */
export const PdfDocument = ({ onError, ...props }: PdfViewProps) => {
  const [isFailed, setFailed] = useState(false);
  if (isFailed) {
    return (
      <View style={styles.failed}>
        <LoadFailed onReload={() => setFailed(false)} />
      </View>
    );
  }
  return (
    <PdfView
      {...props}
      onError={() => {
        setFailed(true);
        onError?.();
      }}
    />
  );
};

const styles = StyleSheet.create({ failed: { flex: 1, justifyContent: 'center' } });
