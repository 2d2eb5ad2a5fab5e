/*
 * Small pieces shared by the mock exam screens: a status dot, a line with the opening and closing
 * times, and the styles of a card. They hold no state, and the times arrive as finished strings.
 */
import { Image, StyleSheet, Text, View } from 'react-native';
import { images } from '@/shared/images';
import { useColors } from '@/shared/theme/colorMode';
import { COLORS } from '@/shared/theme/colors';
import { RFFonsize } from '@/shared/theme/sizing';
import { textStyle } from '@/shared/theme/text';

const GREY = '#9B9B9B';

/**
 * When inactive the style is false, which React Native skips, so the grey of the base style stays.
 */
export const StatusDot = ({ isActive }: { isActive: boolean }) => (
  <View style={[styles.dot, isActive && { backgroundColor: COLORS.GREEN }]} />
);

/** When something opens and closes. */
export const Window = ({ start, end }: { start: string; end: string }) => {
  // Icon and texts take one colour from the current theme, which is why it is set inline and not
  // in the static styles.
  const colors = useColors();
  const color = colors.textDescription;
  return (
    <View style={styles.window}>
      <Image source={images.icon_hourglass} style={{ tintColor: color }} />
      <View style={styles.times}>
        <Text style={[styles.time, { color }]}>{start} đến </Text>
        <Text style={[styles.time, { color }]}>{end}</Text>
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  dot: { width: 10, height: 10, borderRadius: 5, backgroundColor: GREY },
  window: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  // On a narrow phone the end stands below the start.
  times: { flex: 1, flexDirection: 'row', flexWrap: 'wrap' },
  time: textStyle('regular', RFFonsize(12)),
});

/**
 * The clipping keeps whatever a card contains inside its rounded corners.
 */
export const mockExamStyles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginTop: 12,
    marginHorizontal: 15,
    padding: 12,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: COLORS.FADE_BLUE,
    borderRadius: 10,
    overflow: 'hidden',
  },
  title: textStyle('bold', RFFonsize(15)),
});
