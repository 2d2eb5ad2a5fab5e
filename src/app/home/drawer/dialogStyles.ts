import { StyleSheet } from 'react-native';
import { COLORS } from '@/shared/theme/colors';
import { RFFonsize } from '@/shared/theme/sizing';
import { textStyle } from '@/shared/theme/text';

/** A box in the middle of a dimmed screen. */
export const dialogStyles = StyleSheet.create({
  veil: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0,0,0,0.6)',
  },
  box: {
    width: '85%',
    maxWidth: 420,
    alignItems: 'center',
    gap: 14,
    padding: 20,
    borderRadius: 12,
    backgroundColor: COLORS.WHITE,
  },
  title: textStyle('bold', RFFonsize(16), COLORS.DARK_BLUE),
  text: { ...textStyle('regular', RFFonsize(13), COLORS.TEXT_DESCRIPTION), textAlign: 'center' },
  bold: textStyle('bold'),
});
