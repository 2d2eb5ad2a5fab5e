/*
 * Shows the dark bar at the top of a sign-in screen, with a back button on the left and the logo
 * in the middle.
 */
import { Image, StyleSheet, View } from 'react-native';
import { COLORS } from '@/shared/theme/colors';
import { BackButton } from '@/shared/widgets/BackButton';

const logo = require('@/asserts/images/logo_white.png');

export const AuthHeader = ({ onBack }: { onBack: () => void }) => (
  <View style={styles.row}>
    <View style={styles.side}>
      <BackButton viewDark onPress={onBack} />
    </View>
    <Image source={logo} aria-label="Velmora" />
    <View style={styles.side} />
  </View>
);

/**
 * The empty right side is as wide as the left one, which keeps the logo centred between them.
 */
const styles = StyleSheet.create({
  row: {
    height: 56,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    backgroundColor: COLORS.DARK_BLUE,
  },
  side: { width: 50, alignItems: 'center' },
});
