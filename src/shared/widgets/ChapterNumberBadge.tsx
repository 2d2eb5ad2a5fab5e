import { Path, Svg, Text } from 'react-native-svg';
import { COLORS } from '@/shared/theme/colors';
import { textStyle } from '@/shared/theme/text';

/** A tag that hangs over the left edge of a card. */
export const ChapterNumberBadge = ({ number }: { number: number }) => (
  <Svg width={39} height={26} viewBox="0 0 39 26">
    <Path d="M0 5 6 0v5z" fill={COLORS.DARK_AMBER} />
    <Path d="M0 5h29.5L39 15.5 29.5 26H3a3 3 0 0 1-3-3z" fill={COLORS.AMBER} />
    <Text x={13} y={20} fill={COLORS.WHITE} {...textStyle('bold', 13)}>
      {number}
    </Text>
  </Svg>
);
