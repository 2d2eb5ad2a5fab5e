import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { appColors } from '@/shared/theme/colors';
import { PercentProgressBar } from './PercentProgressBar';

type Props = ComponentProps<typeof PercentProgressBar> & { radius?: number };

/** A softer bar with an edge, for pages in either colour mode. */
export const LinearProgress = ({
  height = 6,
  color = appColors.progressColor,
  progressUnfilledColor = appColors.progressUnfilledColor,
  radius = 10,
  style,
  ...bar
}: Props) => (
  <PercentProgressBar
    {...bar}
    height={height}
    color={color}
    progressUnfilledColor={progressUnfilledColor}
    style={[styles.bar, { borderRadius: radius }, style, styles.soft]}
  />
);

const styles = StyleSheet.create({
  bar: { marginVertical: 5, borderWidth: 0.3, borderColor: appColors.progressBorderColor },
  soft: { opacity: 0.7 },
});
