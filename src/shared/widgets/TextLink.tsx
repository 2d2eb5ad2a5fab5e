import { Pressable, StyleSheet, Text } from 'react-native';
import { COLORS } from '@/shared/theme/colors';
import { RFFonsize } from '@/shared/theme/sizing';
import { textStyle } from '@/shared/theme/text';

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
  text: textStyle('regular', RFFonsize(14), COLORS.WHITE),
});
