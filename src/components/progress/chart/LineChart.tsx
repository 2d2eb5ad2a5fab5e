import { StyleSheet, View } from 'react-native';
import { Circle, Line, Path, Svg, Text } from 'react-native-svg';
import { textStyle } from '@/shared/theme/text';

const HEIGHT = 220;
const TOP = 24;
const BOTTOM = 44;
const LEFT = 62;
const RIGHT = 30;
const SEGMENTS = 5;
const WHITE = '#fff';
/** Half of the longest label: one under the first or last point must not leave the chart. */
const HALF_LABEL = 54;
const { fontFamily } = textStyle('regular');

interface Point {
  x: number;
  y: number;
}

/** Bends between the points without leaving their height. */
const curve = (points: readonly Point[]) =>
  points
    .map(({ x, y }, place) => {
      const before = points[place - 1];
      if (!before) return `M${x} ${y}`;
      const middle = (before.x + x) / 2;
      return `C${middle} ${before.y} ${middle} ${y} ${x} ${y}`;
    })
    .join('');

type Props = { width: number; labels: readonly string[]; values: readonly number[] };

/** Per cents as a smooth line from 0 up. */
export const LineChart = ({ width, labels, values }: Props) => {
  const highest = Math.max(...values, 0) || 1;
  const step = (width - LEFT - RIGHT) / Math.max(1, values.length - 1);
  const heightOf = (value: number) => HEIGHT - BOTTOM - (value / highest) * (HEIGHT - TOP - BOTTOM);
  const points = values.map((value, place) => ({ x: LEFT + place * step, y: heightOf(value) }));
  const steps = Array.from({ length: SEGMENTS + 1 }, (_, place) => (highest * place) / SEGMENTS);

  return (
    <View
      role="img"
      aria-label={labels.map((label, place) => `${label} ${values[place]}%`).join(', ')}
      style={[styles.chart, { width }]}
    >
      <Svg width={width} height={HEIGHT}>
        {steps.map(value => (
          <Line
            key={value}
            x1={LEFT}
            x2={width - RIGHT}
            y1={heightOf(value)}
            y2={heightOf(value)}
            stroke={WHITE}
            strokeOpacity={0.25}
            strokeDasharray="4 6"
          />
        ))}
        {steps.map(value => (
          <Text
            key={value}
            x={LEFT - 8}
            y={heightOf(value) + 4}
            fontSize={12}
            fontFamily={fontFamily}
            textAnchor="end"
            fill={WHITE}
          >
            {`${value.toFixed(2)}%`}
          </Text>
        ))}
        <Path d={curve(points)} stroke={WHITE} strokeWidth={2.5} fill="none" />
        {points.map(({ x, y }, place) => (
          <Circle
            // biome-ignore lint/suspicious/noArrayIndexKey: a point is its place on the line
            key={place}
            cx={x}
            cy={y}
            r={4}
            fill={WHITE}
            stroke="#ffa726"
            strokeWidth={1.5}
          />
        ))}
        {points.map(({ x }, place) => (
          <Text
            // biome-ignore lint/suspicious/noArrayIndexKey: as above
            key={place}
            x={Math.max(HALF_LABEL, Math.min(x, width - HALF_LABEL))}
            y={HEIGHT - 18}
            fontSize={12}
            fontFamily={fontFamily}
            textAnchor="middle"
            fill={WHITE}
          >
            {labels[place]}
          </Text>
        ))}
      </Svg>
    </View>
  );
};

const styles = StyleSheet.create({
  chart: { height: HEIGHT, borderRadius: 16, backgroundColor: '#495D9F' },
});
