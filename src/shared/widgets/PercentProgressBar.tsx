import { type DimensionValue, type StyleProp, View, type ViewStyle } from 'react-native';
import { COLORS } from '@/shared/theme/colors';

type Props = {
  /** Per cent. */
  progress?: number;
  widthProps?: DimensionValue;
  height?: number;
  color?: string;
  progressUnfilledColor?: string;
  style?: StyleProp<ViewStyle>;
};

/** A plain bar with round ends. */
export const PercentProgressBar = ({
  progress = 0,
  widthProps = 160,
  height = 5,
  color = COLORS.PINK,
  progressUnfilledColor = COLORS.FILL_TRACK_LIGHT,
  style,
}: Props) => {
  const percent = Math.max(0, Math.min(100, Number(progress) || 0));
  return (
    <View
      accessible
      role="progressbar"
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={Math.round(percent)}
      style={[
        {
          width: widthProps,
          height,
          borderRadius: height / 2,
          backgroundColor: progressUnfilledColor,
          overflow: 'hidden',
        },
        style,
      ]}
    >
      <View
        style={{
          width: `${percent}%`,
          height: '100%',
          borderRadius: height / 2,
          backgroundColor: color,
        }}
      />
    </View>
  );
};
