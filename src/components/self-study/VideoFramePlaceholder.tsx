import { SCREEN_HEIGHT_YOUTUBE, SCREEN_WIDTH } from '@/shared/constants/const';
import { COLORS } from '@/shared/theme/colors';
import { ShimmerBar } from '@/shared/widgets/ShimmerBar';

/** Placeholders on a dark ground. */
export const DARK_SHIMMER: [string, string, string] = [
  COLORS.STAGE_LINE,
  COLORS.STAGE_SHINE,
  COLORS.STAGE_LINE,
];

/** Holds the place of a video. */
export const VideoFramePlaceholder = () => (
  <ShimmerBar
    autoRun
    width={SCREEN_WIDTH}
    height={SCREEN_HEIGHT_YOUTUBE}
    colorShimmer={DARK_SHIMMER}
  />
);
