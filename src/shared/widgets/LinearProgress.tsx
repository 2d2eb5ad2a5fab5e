import type { DimensionValue, StyleProp, ViewStyle } from 'react-native';
import { View } from 'react-native';
import { appColors } from '@/shared/theme/colors';

type Props = {
  /** Per cent. */
  progress?: number;
  widthProps?: DimensionValue;
  height?: number;
  color?: string;
  progressUnfilledColor?: string;
  radius?: number;
  style?: StyleProp<ViewStyle>;
};

export const LinearProgress = ({
  progress = 0,
  widthProps = 160,
  height = 6,
  color = appColors.progressColor,
  progressUnfilledColor = appColors.progressUnfilledColor,
  radius = 10,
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
          marginVertical: 5,
          borderWidth: 0.3,
          borderColor: appColors.progressBorderColor,
          borderRadius: radius,
          backgroundColor: progressUnfilledColor,
          overflow: 'hidden',
        },
        style,
        { opacity: 0.7 },
      ]}
    >
      <View style={{ width: `${percent}%`, height: '100%', backgroundColor: color }} />
    </View>
  );
};
