/*
 * Counts the seconds since playing began and shows what is left of the time as minutes and
 * seconds.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, Text } from 'react-native';
import { COLORS } from '@/shared/theme/colors';
import { RFFonsize } from '@/shared/theme/sizing';
import { textStyle } from '@/shared/theme/text';

type Props = {
  playing: boolean;
  /** Seconds. */
  time: number;
};

/** How long the answer may still be. At its end nothing happens: the pupil finishes the sentence. */
export const AnswerCountdown = ({ playing, time }: Props) => {
  const [passed, setPassed] = useState(0);
  useEffect(() => {
    if (!playing) return;
    // Set back at the start and not at the stop, so the last figure stays after a recording until
    // the next one begins.
    setPassed(0);
    const timer = setInterval(() => setPassed(seconds => seconds + 1), 1000);
    return () => clearInterval(timer);
  }, [playing]);

  // Missing or unreadable time counts as 0, and the result stops at 0. With 90 seconds and 25
  // passed, 65 are left, shown as 1:05.
  const left = Math.max(0, (Number(time) || 0) - passed);
  return (
    <Text role="timer" style={styles.time}>
      {`${Math.floor(left / 60)}:${String(Math.floor(left % 60)).padStart(2, '0')}`}
    </Text>
  );
};

const styles = StyleSheet.create({
  time: { ...textStyle('bold', RFFonsize(18), COLORS._C4C4C4), fontVariant: ['tabular-nums'] },
});
