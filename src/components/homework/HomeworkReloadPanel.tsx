import { ActivityIndicator, Pressable, StyleSheet, Text, View } from 'react-native';
import { COLORS } from '@/shared/theme/colors';
import { RFFonsize } from '@/shared/theme/sizing';
import { textStyle } from '@/shared/theme/text';

/**
 * Stands over a list that couldn't be loaded until it is. The spinner turns only while it is tried,
 * and the screen around stays free: without a line the way back must work.
 */
export const HomeworkReloadPanel = ({
  isBusy,
  onReload,
}: {
  isBusy: boolean;
  onReload: () => void;
}) => (
  <View style={styles.layer}>
    <View role="alert" style={styles.box}>
      <ActivityIndicator
        size="large"
        color={COLORS.WHITE}
        animating={isBusy}
        hidesWhenStopped={false}
      />
      <Text style={styles.text}>Tải lại dữ liệu</Text>
      <Pressable
        role="button"
        disabled={isBusy}
        hitSlop={8}
        onPress={onReload}
        style={[styles.button, isBusy && styles.busy]}
      >
        <Text style={styles.label}>OK</Text>
      </Pressable>
    </View>
  </View>
);

const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'box-none',
  },
  box: {
    minWidth: 200,
    alignItems: 'center',
    gap: 12,
    padding: 20,
    borderRadius: 10,
    backgroundColor: 'rgba(0,0,0,0.5)',
  },
  text: textStyle('regular', RFFonsize(14), COLORS.WHITE),
  button: {
    minWidth: 80,
    alignItems: 'center',
    paddingVertical: 8,
    borderRadius: 5,
    backgroundColor: COLORS.WHITE,
  },
  busy: { opacity: 0.5 },
  label: textStyle('bold', RFFonsize(14), COLORS.DARK_BLUE),
});
