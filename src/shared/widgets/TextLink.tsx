import { Pressable, StyleSheet, Text } from 'react-native';
import { RFFonsize } from '@/shared/theme/sizing';

/** A text to tap, for dark backgrounds. It begins with a blank, since it follows other text. */
export const TextLink = ({ title, onPress }: { title: string; onPress?: () => void }) => (
  <Pressable
    role="link"
    aria-label={title}
    hitSlop={12}
    onPress={onPress}
    style={({ pressed }) => pressed && { opacity: 0.3 }}
  >
    <Text style={styles.text}>{` ${title}`}</Text>
  </Pressable>
);

const styles = StyleSheet.create({
  text: { color: '#ffff', fontFamily: 'Nunito-Regular', fontSize: RFFonsize(14) },
});
