import { ActivityIndicator, Image, StyleSheet, Text, View } from 'react-native';
import { useColors } from '@/shared/theme/colorMode';
import { sectionFontSize } from '@/shared/theme/sectionSizing';
import { textStyle } from '@/shared/theme/text';
import { RippleTouchable } from '@/shared/widgets/RippleTouchable';
import { ShimmerBar } from '@/shared/widgets/ShimmerBar';
import type { TestConfigItem } from '@/store/test/types';

type Props = { test: TestConfigItem; isOpening?: boolean; onPress: () => void };

export const TestCard = ({ test, isOpening = false, onPress }: Props) => {
  const colors = useColors();
  return (
    <RippleTouchable
      aria-label={test.title}
      aria-busy={isOpening}
      onPress={onPress}
      style={[styles.card, { backgroundColor: colors.backgroundTile }]}
    >
      <Text style={[styles.text, { color: colors.textDescription }]}>Đề thi</Text>
      <Text numberOfLines={2} style={[styles.title, { color: colors.text }]}>
        {test.title}
      </Text>
      <View style={styles.foot}>
        <Image
          source={require('@/asserts/icon/clock.png')}
          style={[styles.clock, { tintColor: colors.text }]}
        />
        <Text style={[styles.text, styles.duration, { color: colors.text }]}>
          {test.duration} phút
        </Text>
        {isOpening ? (
          <ActivityIndicator color={colors.text} style={styles.open} />
        ) : (
          <Image source={require('@/asserts/icon/button-detail.png')} style={styles.open} />
        )}
      </View>
    </RippleTouchable>
  );
};

/** As high as a card with a title of one line. */
export const TestCardShimmer = () => {
  const colors = useColors();
  return (
    <View style={[styles.card, { backgroundColor: colors.backgroundTile }]}>
      <ShimmerBar autoRun width={50} height={12} style={styles.bar} />
      <ShimmerBar autoRun width={220} height={14} style={styles.bar} />
      <ShimmerBar autoRun width={80} height={12} style={styles.bar} />
    </View>
  );
};

const styles = StyleSheet.create({
  card: {
    height: sectionFontSize(106),
    justifyContent: 'space-between',
    paddingHorizontal: 14,
    paddingVertical: 10,
    borderRadius: 12,
    overflow: 'hidden',
  },
  text: textStyle('regular', sectionFontSize(11)),
  title: textStyle('bold', sectionFontSize(13)),
  foot: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  clock: { width: 16, height: 16 },
  duration: { flex: 1 },
  open: { width: 30, height: 30 },
  bar: { borderRadius: 6 },
});
