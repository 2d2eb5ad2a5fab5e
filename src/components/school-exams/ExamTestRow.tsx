/*
 * Draws the card of a test with its time span, the icons of its platforms and a coloured dot for
 * its state. The dot is a component of its own that brings together the clock, the server's status
 * and the hand-in on this device, so a tick renders the dot and not the whole card.
 */
import { Image, type ImageSourcePropType, StyleSheet, Text, View } from 'react-native';
import { useEverySecond } from '@/shared/hooks/useEverySecond';
import { images } from '@/shared/images';
import { COLORS } from '@/shared/theme/colors';
import { textStyle } from '@/shared/theme/text';
import type { RowProps } from '@/shared/widgets/RowList';
import { SchoolCard } from '@/shared/widgets/SchoolCard';
import { useAppSelector } from '@/store/hooks';
import type { ExamTestItem } from '@/store/school-exam/types';
import { getExamStepInfo } from './examPhase';
import { ownAttempt } from './ownAttempt';
import { PhaseDot } from './PhaseDot';
import { TimeSpan } from './TimeSpan';

const WEB: ImageSourcePropType = require('@/asserts/icon/icon_activeWeb.png');
const PLATFORMS = new Map<string, ImageSourcePropType>([
  ['ANDROID', require('@/asserts/icon/icon_activeAndroi.png')],
  ['IOS', require('@/asserts/icon/icon_activeApple.png')],
]);

/**
 * Names must match in upper case, and what the map doesn't hold gets the web icon: "IOS" finds its
 * own picture, while "WEB" and "ios" both end at the fallback.
 */
export const getIconByPlatform = (platform: string): ImageSourcePropType =>
  PLATFORMS.get(platform) ?? WEB;

/** Follows the clock, and turns once the test has been handed in on this device. */
const Sign = ({ id, timeStart, timeEnd, status }: ExamTestItem) => {
  useEverySecond();
  // Selects the flag alone and not the attempt, so answers saved during the test don't render the
  // dot again as long as the flag stays the same. Without an attempt it is undefined.
  const isDone = useAppSelector(({ examPlaying, user }) => {
    const asked = { testId: id, userId: user.userJwt?.userId };
    return ownAttempt(examPlaying.answerCaches, asked)?.isDone;
  });
  return <PhaseDot color={getExamStepInfo({ timeStart, timeEnd, status, isDone }).textColor} />;
};

/** One test of an exam. */
export const ExamTestRow = ({ item, place, onPress }: RowProps<ExamTestItem>) => {
  const { name, timeStart, timeEnd, platform } = item;
  // A missing or empty platform list is drawn as web, which agrees with the tap: the screen offers
  // such a test on the web too. The names also serve as keys, so one test must not list a platform
  // twice.
  return (
    <SchoolCard
      title={name}
      place={place}
      onPress={() => onPress(item, place)}
      sign={<Sign {...item} />}
      color={COLORS.WHITE}
    >
      <Image source={images.icon_baikiemtraV3} style={styles.picture} />
      <View style={styles.texts}>
        <TimeSpan timeStart={timeStart} timeEnd={timeEnd} between=" đến " />
        <View style={styles.platforms}>
          <Text style={styles.text}>Nền tảng dự thi: </Text>
          {(platform?.length ? platform : ['WEB']).map(one => (
            <Image key={one} alt={one} source={getIconByPlatform(one)} style={styles.platform} />
          ))}
        </View>
      </View>
    </SchoolCard>
  );
};

const styles = StyleSheet.create({
  picture: { width: 45, height: 45, resizeMode: 'contain' },
  texts: { flex: 1, gap: 8 },
  platforms: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  platform: { width: 18, height: 18, resizeMode: 'contain' },
  text: textStyle('regular', 12, COLORS.TEXT),
});
