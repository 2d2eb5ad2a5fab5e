import { StyleSheet, Text } from 'react-native';
import { COLORS } from '@/shared/theme/colors';
import { RFFonsize } from '@/shared/theme/sizing';
import { textStyle } from '@/shared/theme/text';
import { Icon } from '@/shared/widgets/Icon';
import { RippleTouchable } from '@/shared/widgets/RippleTouchable';

/** Grey and still without a step. */
export const JoinButton = ({ onPress }: { onPress?: () => void }) => (
  <RippleTouchable
    disabled={!onPress}
    hitSlop={10}
    onPress={onPress}
    style={[styles.pill, !onPress && styles.still]}
  >
    <Icon name="play" size={10} color={onPress ? COLORS.WHITE : COLORS.TEXT_OFF} />
    <Text style={[styles.label, !onPress && { color: COLORS.TEXT_OFF }]}>Vào lớp</Text>
  </RippleTouchable>
);

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: 12,
    paddingVertical: 5,
    borderRadius: 20,
    overflow: 'hidden',
    backgroundColor: COLORS.GREEN,
  },
  still: { backgroundColor: COLORS.LINE_LIGHT },
  label: textStyle('bold', RFFonsize(11), COLORS.WHITE),
});
