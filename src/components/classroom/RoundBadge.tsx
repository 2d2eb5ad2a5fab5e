import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { COLORS } from '@/shared/theme/colors';

const SIGNS = {
  start: require('@/asserts/icon/classroom/icon_arrow.png'),
  continue: require('@/asserts/icon/classroom/icon_arrow_double.png'),
  again: require('@/asserts/icon/classroom/icon_again.png'),
  view: require('@/asserts/icon/classroom/icon_view.png'),
} satisfies Record<string, ImageSourcePropType>;

type Props = { sign: keyof typeof SIGNS; isYellow?: boolean };

/** What a tap on the row leads to. */
export const RoundBadge = ({ sign, isYellow }: Props) => (
  <View style={[styles.badge, isYellow && styles.yellow]}>
    <Image source={SIGNS[sign]} />
  </View>
);

const styles = StyleSheet.create({
  badge: {
    width: 36,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 18,
    backgroundColor: COLORS.DARK_BLUE,
  },
  yellow: { backgroundColor: '#FFC700' },
});
