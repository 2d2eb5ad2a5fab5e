import { Image, Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { InternationalExamCard } from '@/shared/constants/contests';
import { InternationalType } from '@/shared/constants/enums';
import { bebrasLevel, contestCards } from '@/shared/contestCards';
import { images } from '@/shared/images';
import type { Target } from '@/shared/navigation/routes';
import type { ScreenProps } from '@/shared/navigation/screen';
import { useColors } from '@/shared/theme/colorMode';
import { COLORS } from '@/shared/theme/colors';
import { RFFonsize } from '@/shared/theme/sizing';
import { shadowStyle } from '@/shared/theme/styles';
import { textStyle } from '@/shared/theme/text';
import { BounceInView } from '@/shared/widgets/BounceInView';
import { MainHeader } from '@/shared/widgets/MainHeader';
import { ZoomAnim } from '@/shared/widgets/ZoomAnim';
import { useAppSelector } from '@/store/hooks';

const statusbar = 'dark-content';

const targetOf = (item: InternationalExamCard): Target => {
  switch (item.internationalType) {
    case InternationalType.amc:
      return ['InternalAmc', { item, statusbar }];
    case InternationalType.bebras:
      return ['InternalBebrash', { item, statusbar }];
    case InternationalType.ielts:
      return ['Ielts', { statusbar }];
    case InternationalType.qib:
      return ['InternalQIB', { statusbar }];
  }
};

const ContestCard = ({ item, onPress }: { item: InternationalExamCard; onPress: () => void }) => {
  const { title, dateRegister, round1, round2, round3, icon, bgColor, titleSecond } = item;
  const lines = [dateRegister, dateRegister && 'Ngày thi: 23/01/2022', round1, round2, round3];
  return (
    <BounceInView>
      <Pressable
        role="button"
        aria-label={title}
        onPress={onPress}
        style={[styles.card, shadowStyle.shadowBtn, { backgroundColor: bgColor }]}
      >
        <View style={styles.texts}>
          <Text style={styles.title}>{title}</Text>
          {lines.map(
            line =>
              line && (
                <View key={line} style={styles.line}>
                  <View style={styles.dot} />
                  <Text style={styles.date}>{line}</Text>
                </View>
              ),
          )}
        </View>
        <View style={styles.emblem}>
          <Image source={images[icon]} style={styles.icon} />
          <Text numberOfLines={2} style={[styles.title, styles.second]}>
            {titleSecond}
          </Text>
        </View>
      </Pressable>
    </BounceInView>
  );
};

/** The international contests that pupils can prepare for. */
export const International = ({ navigation }: ScreenProps<'International'>) => {
  const colors = useColors();
  const { top, bottom } = useSafeAreaInsets();
  const gradeId = useAppSelector(state => state.user.userJwt?.gradeId);
  const { amc, bebras } = contestCards(bebrasLevel(gradeId));
  return (
    <View style={[styles.screen, { paddingTop: top, backgroundColor: colors.background }]}>
      <MainHeader
        back
        title="Kỳ thi quốc tế"
        titleColor={colors.textIntro}
        bgColor={colors.background}
        navigation={navigation}
      />
      <ScrollView
        showsVerticalScrollIndicator={false}
        contentContainerStyle={{ paddingBottom: bottom + 16 }}
      >
        <View style={[styles.band, { backgroundColor: colors.backgroundInternational }]}>
          <Text role="heading" style={[styles.heading, { color: colors.text }]}>
            Kỳ thi Quốc Tế
          </Text>
          <ZoomAnim>
            <Image source={images.image_cupExamUI} />
          </ZoomAnim>
        </View>
        {[amc, bebras].map(item => (
          <ContestCard
            key={item.id}
            item={item}
            onPress={() => {
              const [name, params] = targetOf(item);
              navigation.navigate(name, params);
            }}
          />
        ))}
      </ScrollView>
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1 },
  band: { alignItems: 'center', gap: 10, paddingVertical: 16 },
  heading: textStyle('bold', RFFonsize(18)),
  card: {
    flexDirection: 'row',
    marginTop: 16,
    marginHorizontal: 16,
    padding: 14,
    borderRadius: 14,
  },
  texts: { width: '65%', gap: 6 },
  title: textStyle('bold', RFFonsize(14), COLORS.WHITE),
  line: { flexDirection: 'row', gap: 8 },
  dot: {
    width: 5,
    height: 5,
    marginTop: RFFonsize(6),
    borderRadius: 3,
    backgroundColor: COLORS.WHITE,
  },
  date: { flex: 1, ...textStyle('regular', RFFonsize(12), COLORS.WHITE) },
  emblem: { width: '35%', alignItems: 'center', justifyContent: 'center', gap: 6 },
  icon: { width: 100, height: 100, resizeMode: 'contain' },
  second: { textAlign: 'center' },
});
