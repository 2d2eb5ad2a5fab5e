import { Image, StyleSheet, Text } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { COLORS } from '@/shared/theme/colors';
import { RFFonsize } from '@/shared/theme/sizing';
import { textStyle } from '@/shared/theme/text';
import { RippleTouchable } from '@/shared/widgets/RippleTouchable';

/** Floats over a task that fills the screen. */
export const OpenSheetButton = ({ onPress }: { onPress: () => void }) => {
  const { bottom } = useSafeAreaInsets();
  return (
    <RippleTouchable radius={22} onPress={onPress} style={[styles.open, { bottom: bottom + 10 }]}>
      <Image source={require('@/asserts/icon/icon_ptl.png')} />
      <Text style={styles.text}>Phiếu trả lời</Text>
    </RippleTouchable>
  );
};

const styles = StyleSheet.create({
  open: {
    position: 'absolute',
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    gap: 8,
    minHeight: 44,
    paddingHorizontal: 18,
    borderRadius: 22,
    overflow: 'hidden',
    backgroundColor: COLORS.DARK_BLUE,
  },
  text: textStyle('bold', RFFonsize(14), COLORS.WHITE),
});
