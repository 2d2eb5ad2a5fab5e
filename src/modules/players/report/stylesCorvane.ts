import { StyleSheet } from 'react-native';

const LILAC = '#B9A9E0';
const DARK_BLUE = '#2B4182';

export const stylesCorvane = StyleSheet.create({
  veil: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.7)',
  },
  // Holds the close picture too, which would take no touches outside of its parent.
  frame: { maxWidth: 600, paddingTop: 14, paddingRight: 8 },
  card: { flexShrink: 1, borderRadius: 20, backgroundColor: '#fff', overflow: 'hidden' },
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
  title: { flex: 1, fontFamily: 'Inter-Bold', fontSize: 17, color: '#E2626E' },
  number: { color: DARK_BLUE },
  label: { fontFamily: 'Inter-Bold', fontSize: 15, color: DARK_BLUE },
  text: { fontFamily: 'Inter-Regular', fontSize: 15, color: '#383838' },
  dashed: { borderWidth: 1, borderStyle: 'dashed', borderColor: LILAC, borderRadius: 12 },
  photoBox: { minHeight: 110, alignItems: 'center', justifyContent: 'center', gap: 6, padding: 8 },
  photo: { width: 150, borderRadius: 8, resizeMode: 'stretch' },
  kind: { minHeight: 44, justifyContent: 'center', paddingHorizontal: 12 },
  choice: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: LILAC },
});
