import { Path, Svg } from 'react-native-svg';
import { COLORS } from '@/shared/theme/colors';
import { glyphs } from './glyphs';

export type IconName = keyof typeof glyphs;

type Props = { name: IconName; size?: number; color?: string };

/** A one-colour sign for controls. It has no label: the control that holds it has one. */
export const Icon = ({ name, size = 16, color = COLORS.TEXT }: Props) => (
  <Svg width={size} height={size} viewBox="0 0 256 256">
    <Path d={glyphs[name]} fill={color} />
  </Svg>
);
