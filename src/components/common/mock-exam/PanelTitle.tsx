import { StyleSheet, Text, View } from 'react-native';
import { useColors } from '@/shared/theme/colorMode';
import { COLORS } from '@/shared/theme/colors';
import { Icon } from '@/shared/widgets/Icon';
import { RippleTouchable } from '@/shared/widgets/RippleTouchable';
import { panelStyles } from './panel';

type Props = { title?: string; onClose: () => void };

export const PanelTitle = ({ title = '', onClose }: Props) => {
  const colors = useColors();
  return (
    <View style={styles.row}>
      <Text
        role="heading"
        numberOfLines={1}
        style={[panelStyles.title, styles.title, { color: colors.text }]}
      >
        {title}
      </Text>
      <RippleTouchable aria-label="Đóng" hitSlop={8} onPress={onClose} style={styles.close}>
        <Icon name="times" size={16} color={COLORS.WHITE} />
      </RippleTouchable>
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, marginBottom: 6 },
  // As far from the left edge as the button takes from the right.
  title: { flex: 1, marginLeft: 38 },
  close: {
    width: 30,
    height: 30,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 15,
    overflow: 'hidden',
    backgroundColor: COLORS.FADE_BLUE,
  },
});
