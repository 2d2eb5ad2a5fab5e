import type { ReactNode } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import { getIconSubject } from '@/shared/subjects/icons';
import { COLORS } from '@/shared/theme/colors';
import { RFFonsize } from '@/shared/theme/sizing';
import { textStyle } from '@/shared/theme/text';

type Props = { subjectId: string; title?: string; children?: ReactNode };

/** A subject's sign and a title in the open header. Its picture leaves the left half free. */
export const SubjectHead = ({ subjectId, title, children }: Props) => (
  <View style={styles.head}>
    {children}
    <Image source={getIconSubject(subjectId)} style={styles.subject} />
    <Text role="heading" numberOfLines={2} style={styles.title}>
      {title}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  head: { flex: 1, justifyContent: 'flex-end', gap: 8, padding: 20, pointerEvents: 'box-none' },
  subject: { width: 60, height: 60, borderRadius: 12, resizeMode: 'contain' },
  title: { maxWidth: '60%', ...textStyle('bold', RFFonsize(18), COLORS.WHITE) },
});
