/*
 * Draws a small button whose caption also picks its icon, in the text colour of the current theme.
 */
import { Image, StyleSheet, Text } from 'react-native';
import { useColors } from '@/shared/theme/colorMode';
import { RFFonsize } from '@/shared/theme/sizing';
import { textStyle } from '@/shared/theme/text';
import { RippleTouchable } from '@/shared/widgets/RippleTouchable';

/**
 * The keys are the captions as shown, and `title` is typed by them: a new caption needs its icon
 * here. Each path is a literal because the bundler resolves `require` at build time.
 */
const ICONS = {
  'Tải về': require('@/asserts/icon/classroom/icon_download.png'),
  Xem: require('@/asserts/icon/classroom/icon_view.png'),
};

type Props = { title: keyof typeof ICONS; onPress: () => void };

export const DocumentActionButton = ({ title, onPress }: Props) => {
  const { text: color } = useColors();
  return (
    <RippleTouchable hitSlop={12} onPress={onPress} style={styles.button}>
      <Image source={ICONS[title]} style={{ tintColor: color }} />
      <Text style={[styles.title, { color }]}>{title}</Text>
    </RippleTouchable>
  );
};

const styles = StyleSheet.create({
  button: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-end', gap: 6 },
  title: textStyle('bold', RFFonsize(13)),
});
