import { Pressable, StyleSheet, Text, View } from 'react-native';
import { COLORS } from '@/shared/theme/colors';
import { RFFonsize } from '@/shared/theme/sizing';
import { textStyle } from '@/shared/theme/text';

type Props = { message: string; onPress: () => void };

/** Why exams or their lists couldn't be loaded, in the middle of their place, with another try. */
export const ErrorMessage = ({ message, onPress }: Props) => (
  <View role="alert" style={styles.box}>
    <Text style={styles.text}>:(( {message}</Text>
    <Pressable
      role="button"
      hitSlop={6}
      onPress={onPress}
      style={({ pressed }) => [styles.button, pressed && styles.pressed]}
    >
      <Text style={styles.label}>Tải lại</Text>
    </Pressable>
  </View>
);

const styles = StyleSheet.create({
  box: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 12, padding: 20 },
  text: { ...textStyle('regular', RFFonsize(14), COLORS.GRAY), textAlign: 'center' },
  button: {
    paddingHorizontal: 18,
    paddingVertical: 8,
    borderRadius: 5,
    backgroundColor: COLORS.DARK_BLUE,
  },
  pressed: { opacity: 0.7 },
  label: textStyle('bold', RFFonsize(14), COLORS.WHITE),
});
