import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { PdfView } from '@/platform/pdf-view';
import { LoadFailed } from '@/shared/widgets/NoData';

/** The teacher's task, a PDF or a picture, as large as the screen allows. */
export const TaskDocument = ({ address }: { address: string }) => {
  const [isFailed, setFailed] = useState(false);
  const onError = () => setFailed(true);
  if (isFailed) {
    return (
      <View style={styles.failed}>
        <LoadFailed onReload={() => setFailed(false)} />
      </View>
    );
  }
  return /\.pdf/i.test(address) ? (
    <PdfView address={address} onError={onError} />
  ) : (
    <Image alt="Đề bài" source={{ uri: address }} onError={onError} style={styles.picture} />
  );
};

const styles = StyleSheet.create({
  failed: { flex: 1, justifyContent: 'center' },
  picture: { flex: 1, width: '100%', resizeMode: 'contain' },
});
