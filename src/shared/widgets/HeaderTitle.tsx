import type { StyleProp, TextStyle } from 'react-native';
import { Text } from 'react-native';
import { COLORS } from '@/shared/theme/colors';
import { RFFonsize } from '@/shared/theme/sizing';
import { mainStyle } from '@/shared/theme/styles';

type Props = { children?: string; color?: string; style?: StyleProp<TextStyle> };

// The shared style's line is too low for capitals with two marks, such as "Ế".
const lineHeight = RFFonsize(26);

/** The one-line title of the bars. */
export const HeaderTitle = ({ children, color = COLORS.WHITE, style }: Props) => (
  <Text
    role="heading"
    numberOfLines={1}
    style={[mainStyle.headerTextTitle, { lineHeight, color }, style]}
  >
    {children}
  </Text>
);
