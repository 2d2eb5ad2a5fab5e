/*
 * Draws two short labels in a row, each an icon tinted by the caller beside a date from
 * `convertTimeDMY`. The first is the start in green, the second the end in red.
 */
import { Image, StyleSheet, Text, View } from 'react-native';
import { images } from '@/shared/images';
import { COLORS } from '@/shared/theme/colors';
import { textStyle } from '@/shared/theme/text';
import { convertTimeDMY } from '@/shared/time';

type Props = { timeStart: number; timeEnd: number; between?: string };

/**
 * `after` goes into the same `Text` as the date, so a separator stays with the start when the end
 * wraps to the next line. Left out, it renders nothing.
 */
const Time = ({ time, color, after }: { time: number; color: string; after?: string }) => (
  <View style={styles.row}>
    <Image source={images.iconDateEnd} style={[styles.icon, { tintColor: color }]} />
    <Text style={styles.text}>
      {convertTimeDMY(time)}
      {after}
    </Text>
  </View>
);

/** When an exam or a test opens, and when it closes. */
export const TimeSpan = ({ timeStart, timeEnd, between }: Props) => (
  <View style={[styles.row, styles.span]}>
    <Time time={timeStart} color={COLORS.GREEN} after={between} />
    <Time time={timeEnd} color="#EE0000" />
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  // On a narrow phone the end stands below the start.
  span: { flexWrap: 'wrap' },
  icon: { width: 14, height: 14, resizeMode: 'contain' },
  text: textStyle('regular', 11, COLORS.TEXT),
});
