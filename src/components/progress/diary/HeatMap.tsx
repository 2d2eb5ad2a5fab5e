import { memo } from 'react';
import { type GestureResponderEvent, StyleSheet, Text, View } from 'react-native';
import { Path, Svg } from 'react-native-svg';
import { textStyle } from '@/shared/theme/text';
import type { StudyActivityLog } from '@/store/account/types';
import { DAYS, monthsOf, shadesOf } from './calendar';

const SIZE = 20;
const STEP = 21.5;
const TOP = 34;
const LEFT = 14;
const WEEK = 7;
/** From no work to the busiest day. */
export const OPACITY = [0.15, 0.35, 0.55, 0.78, 1];

type Props = { logs: StudyActivityLog['scoreLogs']; end: Date; onDay: (index: number) => void };

/**
 * A year of days, a column a week from Sunday on. All squares of a shade are one shape, and a tap is
 * found by its place: hundreds of buttons are too much for an old phone.
 */
export const HeatMap = memo(({ logs, end, onDay }: Props) => {
  const paths = OPACITY.map(() => '');
  for (const [index, shade] of shadesOf(logs, end).entries()) {
    const x = LEFT + Math.floor(index / WEEK) * STEP;
    const y = TOP + (index % WEEK) * STEP;
    paths[shade] += `M${x} ${y}h${SIZE}v${SIZE}h-${SIZE}z`;
  }
  const press = ({ nativeEvent: { locationX, locationY } }: GestureResponderEvent) => {
    const week = Math.floor((locationX - LEFT) / STEP);
    const day = Math.floor((locationY - TOP) / STEP);
    const index = week * WEEK + day;
    if (week >= 0 && day >= 0 && day < WEEK && index < DAYS) onDay(index);
  };
  const width = LEFT * 2 + Math.ceil(DAYS / WEEK) * STEP;

  return (
    <View
      role="img"
      aria-label="Các ngày học trong năm"
      // Only so do browsers tell the place of a tap as phones do.
      onStartShouldSetResponder={() => true}
      onResponderRelease={press}
      style={{ width }}
    >
      <View style={styles.drawing}>
        <Svg width={width} height={TOP + WEEK * STEP + 10}>
          {paths.map((path, shade) => (
            <Path key={OPACITY[shade]} d={path} fill="#fff" fillOpacity={OPACITY[shade]} />
          ))}
        </Svg>
        {monthsOf(end).map(({ index, label }) => (
          <Text key={index} style={[styles.month, { left: LEFT + Math.ceil(index / WEEK) * STEP }]}>
            {label}
          </Text>
        ))}
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  // Else the place of a tap would count from the shape that was hit.
  drawing: { pointerEvents: 'none' },
  month: { position: 'absolute', top: 10, ...textStyle('regular', 12, '#fff') },
});
