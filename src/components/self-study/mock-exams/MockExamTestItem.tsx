import { Image, StyleSheet, Text, View } from 'react-native';
import { useEverySecond } from '@/shared/hooks/useEverySecond';
import { images } from '@/shared/images';
import { useColors } from '@/shared/theme/colorMode';
import { COLORS } from '@/shared/theme/colors';
import { RFFonsize } from '@/shared/theme/sizing';
import { textStyle } from '@/shared/theme/text';
import { countDown, formatTime } from '@/shared/time';
import { trustedNow } from '@/shared/trustedNow';
import { LinearProgress } from '@/shared/widgets/LinearProgress';
import { RippleTouchable } from '@/shared/widgets/RippleTouchable';
import type { MockExamTest } from '@/store/mock-exam/types';
import { mockExamStyles, StatusDot, Window } from './parts';
import { clockOf, elapsed } from './testRule';

const ACTIVE = 2;
const WINDOW = 'HH:mm  DD/MM/YYYY';
const GREY = '#9B9B9B';
const CLOCK_COLORS = { green: COLORS.GREEN, red: COLORS.RED };

/** Drawn anew every second, and it alone. */
const TestCountdownLabel = ({ test }: { test: MockExamTest }) => {
  const colors = useColors();
  const clock = clockOf(test, useEverySecond());
  return (
    <Text style={[styles.clock, { color: colors.textDescription }]}>
      {clock?.text}
      {clock?.until !== undefined && (
        <Text style={[styles.left, clock.color && { color: CLOCK_COLORS[clock.color] }]}>
          {'\n'}
          {countDown(clock.until)}
        </Text>
      )}
    </Text>
  );
};

export const MockExamTestItem = ({
  test,
  onPress,
}: {
  test: MockExamTest;
  onPress: () => void;
}) => {
  const colors = useColors();
  const { name, status, timeStart, timeEnd } = test;
  const progress = elapsed(test, trustedNow() / 1000);
  return (
    <RippleTouchable
      aria-label={`Môn ${name}`}
      radius={10}
      onPress={onPress}
      style={mockExamStyles.card}
    >
      <View style={styles.side}>
        <View style={styles.hat}>
          <Image source={images.icon_hatblue} style={styles.picture} />
        </View>
        <StatusDot isActive={status === ACTIVE} />
        <TestCountdownLabel test={test} />
      </View>
      <View style={styles.texts}>
        <Text numberOfLines={1} style={[mockExamStyles.title, { color: colors.text }]}>
          Môn {name}
        </Text>
        <LinearProgress
          progress={progress}
          height={4}
          widthProps="100%"
          color={progress === 100 ? GREY : COLORS.GREEN}
        />
        <Window start={formatTime(timeStart, WINDOW)} end={formatTime(timeEnd, WINDOW)} />
      </View>
    </RippleTouchable>
  );
};

const styles = StyleSheet.create({
  side: { width: 108, alignItems: 'center', gap: 5 },
  hat: { padding: 6, borderRadius: 24, backgroundColor: COLORS.WHITE },
  picture: { width: 32, height: 32, resizeMode: 'contain' },
  clock: { ...textStyle('regular', RFFonsize(11)), textAlign: 'center' },
  left: textStyle('bold', RFFonsize(11)),
  texts: { flex: 1, gap: 4 },
});
