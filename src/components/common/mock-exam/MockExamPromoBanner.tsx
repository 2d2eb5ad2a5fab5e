import { useEffect, useState } from 'react';
import { Animated, Easing, Image, StyleSheet, Text, View } from 'react-native';
import { platformName } from '@/platform/device-info';
import { openAddress } from '@/platform/open-outside';
import { PROMOTION_PAGE } from '@/shared/settings';
import { useColors } from '@/shared/theme/colorMode';
import { COLORS } from '@/shared/theme/colors';
import { RFFonsize } from '@/shared/theme/sizing';
import { textStyle } from '@/shared/theme/text';
import { isMotionReduced, useNativeDriver } from '@/shared/widgets/motion';
import { RippleTouchable } from '@/shared/widgets/RippleTouchable';

/** A sign that beats without end. */
const Spark = () => {
  const [scale] = useState(() => new Animated.Value(1.5));
  useEffect(() => {
    if (isMotionReduced()) return scale.setValue(1);
    const to = (toValue: number) =>
      Animated.timing(scale, {
        toValue,
        duration: 600,
        easing: Easing.inOut(Easing.ease),
        useNativeDriver,
        isInteraction: false,
      });
    const beat = Animated.loop(Animated.sequence([to(0.9), to(1.5)]));
    beat.start();
    return () => beat.stop();
  }, [scale]);
  return (
    <Animated.Image
      source={require('@/asserts/images/promo_spark.png')}
      style={[styles.spark, { transform: [{ scale }] }]}
    />
  );
};

/** Offers a series of printed books to whoever takes a mock exam. */
export const MockExamPromoBanner = () => {
  const colors = useColors();
  return (
    <View style={styles.banner}>
      <Spark />
      <View style={styles.row}>
        <Text style={[styles.series, { color: colors.text }]}>Bộ sách</Text>
        <Image source={require('@/asserts/images/promo_books.png')} style={styles.books} />
      </View>
      <Text style={[styles.text, { color: colors.text }]}>
        Nắm chắc kiến thức trọng tâm chỉ trong 60 ngày
      </Text>
      {platformName === 'android' && (
        <RippleTouchable
          hitSlop={8}
          onPress={() => void openAddress(PROMOTION_PAGE).catch(() => undefined)}
          style={styles.button}
        >
          <Text style={styles.label}>Đọc thử ngay</Text>
        </RippleTouchable>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  banner: {
    alignItems: 'center',
    gap: 6,
    marginBottom: 12,
    padding: 10,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: COLORS.ORANGE,
    borderRadius: 8,
  },
  spark: { position: 'absolute', top: 6, left: 6, width: 24, height: 24, resizeMode: 'contain' },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  series: textStyle('bold', RFFonsize(14)),
  books: { width: 84, height: 28 },
  text: { ...textStyle('regular', RFFonsize(11)), textAlign: 'center' },
  button: {
    paddingHorizontal: 14,
    paddingVertical: 6,
    borderRadius: 14,
    overflow: 'hidden',
    backgroundColor: COLORS.ORANGE,
  },
  label: textStyle('bold', RFFonsize(12), COLORS.WHITE),
});
