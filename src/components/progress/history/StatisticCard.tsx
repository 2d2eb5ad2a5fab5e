import { Image, ImageBackground, StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { images } from '@/shared/images';
import { convertSpeed } from '@/shared/statistics';
import { COLORS } from '@/shared/theme/colors';
import { RFFonsize } from '@/shared/theme/sizing';
import { textStyle } from '@/shared/theme/text';
import { formatSecond } from '@/shared/time';
import { SlideDownAnim } from '@/shared/widgets/SlideDownAnim';
import type { AccountStatistic } from '@/store/statistics/types';

/** On tablets four figures don't fill more. */
const TALLEST = 160;

/** The pupil's figures of all time. */
export const StatisticCard = ({ statistic }: { statistic: Partial<AccountStatistic> }) => {
  const { width } = useWindowDimensions();
  const { timePractice, accuracy, speed, totalQuestion } = statistic;
  const wide = Math.min(width, 720) - 30;
  const tiles = [
    { title: 'Luyện tập', icon: images.r_time, value: formatSecond(timePractice), unit: '' },
    { title: 'Chính xác', icon: images.r_accuracy, value: accuracy ?? '', unit: '%' },
    { title: 'Tốc độ', icon: images.r_speed, value: convertSpeed(speed), unit: ' câu/phút' },
    { title: 'Đã làm', icon: images.totalQuestion, value: totalQuestion ?? '', unit: ' Câu' },
  ];
  return (
    <SlideDownAnim duration={350} delay={500} style={styles.whole}>
      <ImageBackground
        source={images.image_background_process}
        style={[styles.back, { width: wide, minHeight: Math.min((wide * 131) / 318, TALLEST) }]}
        // A picture keeps its own height otherwise, also where the panel needs more.
        imageStyle={styles.picture}
      >
        <View style={styles.panel}>
          {tiles.map(({ title, icon, value, unit }) => (
            <View key={title} style={styles.tile}>
              <Image source={icon} style={styles.icon} />
              <View style={styles.texts}>
                <Text numberOfLines={1} adjustsFontSizeToFit style={styles.value}>
                  {`${value}${unit}`.trim()}
                </Text>
                <Text style={styles.title}>{title}</Text>
              </View>
            </View>
          ))}
        </View>
      </ImageBackground>
    </SlideDownAnim>
  );
};

const styles = StyleSheet.create({
  whole: { alignItems: 'center', marginVertical: 15 },
  back: { justifyContent: 'center', borderRadius: 10, overflow: 'hidden' },
  picture: { width: '100%', height: '100%' },
  panel: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    rowGap: 14,
    // On phones the picture would end short of a padding of its frame.
    margin: 12,
    padding: 12,
    borderRadius: 10,
    backgroundColor: COLORS.WHITE,
  },
  tile: { width: '50%', flexDirection: 'row', alignItems: 'center', gap: 8, paddingRight: 6 },
  icon: { width: 25, height: 25, resizeMode: 'contain' },
  texts: { flex: 1 },
  value: textStyle('bold', RFFonsize(14), COLORS.TEXT_STRONG),
  title: textStyle('regular', RFFonsize(12), COLORS._828282),
});
