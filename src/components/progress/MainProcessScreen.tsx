import { Image, type ImageSourcePropType, ScrollView, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { images } from '@/shared/images';
import type { ScreenProps } from '@/shared/navigation/screen';
import { useColors } from '@/shared/theme/colorMode';
import { COLORS } from '@/shared/theme/colors';
import { RFFonsize } from '@/shared/theme/sizing';
import { textStyle } from '@/shared/theme/text';
import { HeaderBack } from '@/shared/widgets/HeaderBack';
import { RippleTouchable } from '@/shared/widgets/RippleTouchable';
import { SlideUpAnim } from '@/shared/widgets/SlideUpAnim';

const RESULTS =
  'Kết quả học tập của học sinh trong quá trình học tập thông qua các bài kiểm tra, các bài tự luyện';

const CARDS = [
  {
    title: 'Tiến độ học tập',
    desc: 'Tiến độ học tập thống kê độ chính xác, tốc độ, số câu đã làm và hoàn thành.',
    source: images.icon_switchProGre,
    route: 'ProcessHistoryScreen',
  },
  {
    title: 'Kết quả học tập',
    desc: RESULTS,
    source: images.icon_progressResult,
    route: 'ProcessMatery',
  },
  {
    title: 'Nhật ký học tập',
    desc: RESULTS,
    source: images.icon_progressDiary,
    route: 'StudyActivityScreen',
  },
  {
    title: 'Biểu đồ học tâp',
    desc: RESULTS,
    source: images.icon_progressChart,
    route: 'LearningChart',
  },
] as const;

type CardProps = {
  source: ImageSourcePropType;
  title: string;
  desc: string;
  index: number;
  onPress: () => void;
};

const ProgressMenuCard = ({ source, title, desc, index, onPress }: CardProps) => {
  const colors = useColors();
  return (
    <SlideUpAnim width={100} delay={150 * index}>
      <RippleTouchable
        aria-label={title}
        size={100}
        duration={200}
        onPress={onPress}
        style={[styles.card, { backgroundColor: colors.colorItemProgress }]}
      >
        <Image source={source} style={styles.picture} />
        <View style={styles.texts}>
          <Text style={[styles.title, { color: colors.text }]}>{title}</Text>
          <Text numberOfLines={1} style={styles.desc}>
            {desc}
          </Text>
        </View>
      </RippleTouchable>
    </SlideUpAnim>
  );
};

export const MainProcessScreen = ({ navigation }: ScreenProps<'MainProcess'>) => {
  const colors = useColors();
  const { top, bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.screen, { paddingTop: top }]}>
      <HeaderBack title="Tiến trình học tập" color={COLORS.WHITE} navigation={navigation} />
      <ScrollView
        style={{ backgroundColor: colors.background }}
        contentContainerStyle={[styles.list, { paddingBottom: bottom + 20 }]}
      >
        {CARDS.map(({ route, ...card }, index) => (
          <ProgressMenuCard
            key={route}
            {...card}
            index={index}
            onPress={() =>
              navigation.navigate(route, {
                statusbar: route === 'StudyActivityScreen' ? 'dark-content' : 'light-content',
              })
            }
          />
        ))}
      </ScrollView>
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: COLORS.DARK_BLUE },
  list: { width: '100%', maxWidth: 720, alignSelf: 'center', gap: 14, padding: 16 },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
    padding: 14,
    borderRadius: 12,
    boxShadow: '0 1px 6px rgba(16, 24, 48, 0.16)',
  },
  picture: { width: 56, height: 56, resizeMode: 'contain' },
  texts: { flex: 1, gap: 4 },
  title: textStyle('bold', RFFonsize(16)),
  desc: textStyle('regular', RFFonsize(13), COLORS._828282),
});
