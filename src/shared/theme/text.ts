import type { TextStyle } from 'react-native';
import { fonts } from './fonts';

const FACES = {
  regular: 'Nunito-Regular',
  bold: 'Nunito-Bold',
  inter: fonts.inter,
  interBold: fonts.fontBold,
} as const;

/**
 * The face, size and colour of a text. Give the size as it shall be drawn: through `RFFonsize` on
 * screens, as it is in players.
 *
 *     title: { ...textStyle('bold', RFFonsize(16), COLORS.DARK_BLUE), textAlign: 'center' },
 */
export const textStyle = (
  face: keyof typeof FACES,
  fontSize?: number,
  color?: string,
): Pick<TextStyle, 'fontFamily' | 'fontSize' | 'color'> => ({
  fontFamily: FACES[face],
  // An undefined value would win over the style before it.
  ...(fontSize !== undefined && { fontSize }),
  ...(color !== undefined && { color }),
});
