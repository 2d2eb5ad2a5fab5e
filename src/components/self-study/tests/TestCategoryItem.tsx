import { Image, StyleSheet, Text, View } from 'react-native';
import { images } from '@/shared/images';
import { useColors } from '@/shared/theme/colorMode';
import { COLORS } from '@/shared/theme/colors';
import { RFFonsize } from '@/shared/theme/sizing';
import { textStyle } from '@/shared/theme/text';
import { RippleTouchable } from '@/shared/widgets/RippleTouchable';
import type { RowProps } from '@/shared/widgets/RowList';
import type { TestConfigItem } from '@/store/test/types';

const BADGES = [
  { name: 'Chưa làm', color: COLORS.DARK_BLUE, icon: require('@/asserts/icon/ion_status_0.png') },
  { name: 'Đang làm', color: COLORS.DOING, icon: require('@/asserts/icon/ion_status_1.png') },
  { name: 'Đã làm', color: COLORS.DONE, icon: require('@/asserts/icon/ion_status_2.png') },
];
const MARKING = { name: 'Đang chấm điểm', color: COLORS._828282, icon: images.icon_clocks };

export const TestStatusBadge = ({ status }: { status?: number | null }) => {
  const { name, color, icon } = BADGES[status ?? 0] ?? MARKING;
  return (
    <View role="img" aria-label={name} style={[styles.badge, { backgroundColor: color }]}>
      <Image source={icon} style={styles.sign} />
    </View>
  );
};

export const TestCategoryItem = ({ item, place, onPress }: RowProps<TestConfigItem>) => {
  const colors = useColors();
  return (
    <RippleTouchable
      aria-label={item.title}
      color={COLORS.EXAM_TINT}
      radius={5}
      onPress={() => onPress(item, place)}
      style={[styles.row, { backgroundColor: colors.backgroundTile }]}
    >
      <Image source={images.icon_test_subject} />
      <View style={styles.middle}>
        <Text numberOfLines={2} style={[styles.title, { color: colors.text }]}>
          {item.title}
        </Text>
        <View style={styles.divider} />
        <View style={styles.foot}>
          <Image source={images.icon_clocks} style={{ tintColor: colors.text }} />
          <Text style={[styles.duration, { color: colors.text }]}>{item.duration} phút</Text>
          <TestStatusBadge status={item.status} />
        </View>
      </View>
      <Image source={images.icon_right} style={{ tintColor: colors.text }} />
    </RippleTouchable>
  );
};

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 12,
    borderRadius: 12,
    overflow: 'hidden',
  },
  middle: { flex: 1 },
  title: textStyle('bold', RFFonsize(14)),
  divider: { height: 1, marginVertical: 8, backgroundColor: COLORS.EXAM_TINT, opacity: 0.5 },
  foot: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  duration: { flex: 1, ...textStyle('regular', RFFonsize(12)) },
  badge: {
    width: 30,
    height: 30,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 15,
  },
  sign: { tintColor: COLORS.WHITE },
});
