import { StyleSheet } from 'react-native';
import { COLORS } from '@/shared/theme/colors';
import { textStyle } from '@/shared/theme/text';

export const stylesCorvane = StyleSheet.create({
  veil: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.7)',
  },
  // Holds the close picture too, which would take no touches outside of its parent.
  frame: { maxWidth: 600, paddingTop: 14, paddingRight: 8 },
  card: { flexShrink: 1, borderRadius: 20, backgroundColor: COLORS.WHITE, overflow: 'hidden' },
  content: { gap: 10, padding: 16 },
  close: {
    position: 'absolute',
    top: 0,
    right: 0,
    width: 44,
    height: 44,
    alignItems: 'flex-end',
  },
  head: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingRight: 24 },
  title: { flex: 1, ...textStyle('interBold', 17, COLORS.ROSE) },
  number: { color: COLORS.DARK_BLUE },
  label: textStyle('interBold', 15, COLORS.DARK_BLUE),
  text: textStyle('inter', 15, COLORS.TEXT),
  dashed: { borderWidth: 1, borderStyle: 'dashed', borderColor: COLORS.LILAC, borderRadius: 12 },
  photoBox: { minHeight: 110, alignItems: 'center', justifyContent: 'center', gap: 6, padding: 8 },
  photo: { width: 150, borderRadius: 8, resizeMode: 'stretch' },
  choice: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: COLORS.LILAC },
});
