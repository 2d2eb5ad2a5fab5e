/*
 * Shows a task file by its address: one with “.pdf” anywhere in it, in capitals or not, goes to
 * the PDF viewer, another is drawn as a picture.
 */
import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { LoadFailed } from '@/shared/widgets/NoData';
import { PdfDocument } from '@/shared/widgets/PdfDocument';

const TaskPicture = ({ address }: { address: string }) => {
  // A failed picture is taken off the screen, so clearing the flag mounts a new Image, which
  // starts the load again.
  const [isFailed, setFailed] = useState(false);
  return isFailed ? (
    <View style={styles.failed}>
      <LoadFailed onReload={() => setFailed(false)} />
    </View>
  ) : (
    <Image
      alt="Đề bài"
      source={{ uri: address }}
      onError={() => setFailed(true)}
      style={styles.picture}
    />
  );
};

/** The teacher's task, a PDF or a picture, as large as the screen allows. */
export const TaskDocument = ({ address }: { address: string }) =>
  /\.pdf/i.test(address) ? <PdfDocument address={address} /> : <TaskPicture address={address} />;

const styles = StyleSheet.create({
  failed: { flex: 1, justifyContent: 'center' },
  picture: { flex: 1, width: '100%', resizeMode: 'contain' },
});
