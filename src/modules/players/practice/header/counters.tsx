/*
 * Shows two live figures for a practice: a count beside its picture, and a clock in seconds. Both
 * run on effects: a new count replays an animation, and a new time status starts or halts an
 * interval. The effects clean up after themselves, so nothing goes on running after an unmount.
 */
import { useEffect, useState } from 'react';
import { Animated, type ImageSourcePropType, StyleSheet, Text, View } from 'react-native';
import { TimeStatus } from '@/shared/constants/playerEnums';
import { COLORS } from '@/shared/theme/colors';
import { textStyle } from '@/shared/theme/text';
import { convertCountdown } from '@/shared/time';
import { isMotionReduced, useNativeDriver } from '@/shared/widgets/motion';

type AnswerCounterProps = { value: number; icon: ImageSourcePropType; label: string };

/**
 * The last key of the scale below. Both 0 and REST map to a scale of 1, so the picture has its
 * natural size before the first pop and after the last.
 */
const REST = 6;

/** Its picture squeezes and bounces back whenever the count changes. */
export const AnswerCounter = ({ value, icon, label }: AnswerCounterProps) => {
  const [pop] = useState(() => new Animated.Value(0));

  // biome-ignore lint/correctness/useExhaustiveDependencies: another count is the reason to pop.
  useEffect(() => {
    // Without motion the value jumps to rest, where the scale is 1. setValue returns nothing, so
    // the effect has no cleanup in this case.
    if (isMotionReduced()) return pop.setValue(REST);
    const animation = Animated.sequence([
      Animated.timing(pop, { toValue: 0, duration: 300, useNativeDriver }),
      Animated.spring(pop, { toValue: REST, useNativeDriver }),
    ]);
    animation.start();
    return () => animation.stop();
  }, [pop, value]);

  const scale = pop.interpolate({
    inputRange: [0, 1, 2, 3, 4, 5, REST],
    outputRange: [1, 0.3, 1.1, 0.9, 1.03, 0.97, 1],
  });
  return (
    <View accessible aria-label={`${label}: ${value}`} style={styles.counter}>
      <Animated.Image source={icon} style={{ transform: [{ scale }] }} />
      <Text style={styles.text}>{value}</Text>
    </View>
  );
};

/** Time spent on the question; it keeps standing until the next one shows. */
export const ElapsedTimeView = ({ timeStatus }: { timeStatus: TimeStatus }) => {
  const [seconds, setSeconds] = useState(0);
  useEffect(() => {
    if (timeStatus !== TimeStatus.Start) return;
    // The reset waits for the next start instead of happening at the stop, which is why the last
    // time stays readable.
    setSeconds(0);
    // The updater form matters: the callback lives as long as the interval, and a plain seconds +
    // 1 would keep adding to the value it first saw.
    const timer = setInterval(() => setSeconds(count => count + 1), 1000);
    return () => clearInterval(timer);
  }, [timeStatus]);
  return <Text style={styles.text}>{convertCountdown(seconds)}</Text>;
};

const styles = StyleSheet.create({
  counter: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  text: {
    ...textStyle('bold', 16, COLORS.WHITE),
    fontVariant: ['tabular-nums'],
  },
});
