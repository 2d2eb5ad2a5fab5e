/*
 * Draws a round button that floats over the lower right corner of its parent and leaves the
 * scrolling to onPress.
 */
import { Image, StyleSheet, Text } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { COLORS } from '@/shared/theme/colors';
import { textStyle } from '@/shared/theme/text';
import { RippleTouchable } from '@/shared/widgets/RippleTouchable';

/**
 * The safe area is added to the distance from the bottom: an inset of 34 gives 58.
 */
export const TopButton = ({ onPress }: { onPress: () => void }) => (
  <RippleTouchable
    onPress={onPress}
    aria-label="Về đầu trang"
    style={[styles.button, { bottom: 24 + useSafeAreaInsets().bottom }]}
  >
    <Image source={require('@/asserts/icon/icUp.png')} />
    <Text style={styles.text}>TOP</Text>
  </RippleTouchable>
);

/**
 * The radius is half the width and height, which keeps the button round.
 */
const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    right: 16,
    width: 50,
    height: 50,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 25,
    overflow: 'hidden',
    backgroundColor: '#0091EA',
  },
  text: textStyle('bold', 11, COLORS.WHITE),
});
