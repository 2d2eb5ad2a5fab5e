import { StyleSheet } from 'react-native';
import { COLORS } from '@/shared/theme/colors';
import { RFFonsize } from '@/shared/theme/sizing';
import { textStyle } from '@/shared/theme/text';

/** Of lessons and classes, wherever they stand. */
export const OnlineClassStyles = StyleSheet.create({
  /** One lesson in a list. */
  card: {
    gap: 8,
    marginTop: 10,
    marginHorizontal: 12,
    padding: 12,
    borderRadius: 8,
    backgroundColor: COLORS.WHITE,
    boxShadow: '0 1px 4px rgba(16, 24, 48, 0.2)',
  },
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  name: { flex: 1, ...textStyle('bold', RFFonsize(12), COLORS.TEXT_HEADER) },
  text: textStyle('regular', RFFonsize(11), COLORS.TEXT_DESCRIPTION),
  time: textStyle('bold', RFFonsize(11), COLORS.DARK_BLUE),
  icon: { width: 16, height: 16, resizeMode: 'contain', tintColor: COLORS.DARK_BLUE },
  badge: {
    paddingHorizontal: 8,
    paddingVertical: 3,
    borderRadius: 10,
    overflow: 'hidden',
    backgroundColor: COLORS.LINE_LIGHT,
    ...textStyle('regular', RFFonsize(10), COLORS.TEXT_HEADER),
  },
  empty: {
    marginTop: 20,
    textAlign: 'center',
    ...textStyle('regular', RFFonsize(13), COLORS.TEXT_SOFT),
  },
});
