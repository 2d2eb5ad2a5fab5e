import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { WINDOW } from '@/shared/constants/const';
import { useColors } from '@/shared/theme/colorMode';
import { COLORS } from '@/shared/theme/colors';

const Card = () => (
  <View style={[styles.card, { backgroundColor: useColors().backgroundItemResult }]}>
    <View style={[styles.bar, styles.picture]} />
    <View style={[styles.bar, styles.text]} />
  </View>
);

const Category = () => (
  <>
    <View style={[styles.bar, styles.title]} />
    <View style={styles.cards}>
      <Card />
      <Card />
    </View>
  </>
);

/** Lies over the whole tab, in the shape of what comes. */
export const PlusTabPlaceholder = () => (
  <View
    role="progressbar"
    aria-label="Đang tải"
    style={[
      styles.layer,
      { paddingTop: useSafeAreaInsets().top + 10, backgroundColor: useColors().background },
    ]}
  >
    <View style={[styles.bar, styles.header]} />
    <View style={[styles.bar, styles.banner]} />
    <Category />
    <Category />
  </View>
);

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, gap: 14, padding: 10, overflow: 'hidden' },
  bar: { borderRadius: 8, backgroundColor: COLORS.LINE_LIGHT },
  header: { width: '50%', height: 40 },
  banner: { height: 200 },
  title: { width: '50%', height: 20 },
  cards: { flexDirection: 'row', justifyContent: 'space-between' },
  card: {
    width: WINDOW.width / 2 - 20,
    height: 200,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 16,
    borderRadius: 12,
  },
  picture: { width: WINDOW.width / 2 - 40, height: 100 },
  text: { width: 100, height: 15 },
});
