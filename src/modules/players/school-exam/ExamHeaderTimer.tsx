import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useCountdown } from '@/shared/hooks/useEverySecond';
import { COLORS } from '@/shared/theme/colors';
import { textStyle } from '@/shared/theme/text';
import { convertCountdown } from '@/shared/time';
import type { ExamTestInfo } from '@/store/school-exam/types';
import { useExamWatch } from './useExamWatch';

type Props = {
  examTestInfo: ExamTestInfo;
  /** The exam's clock. */
  now: () => number;
  onEndTime: () => void;
};

/** The time left. While it is shown, the exam is watched too. */
export const ExamHeaderTimer = ({ examTestInfo, now, onEndTime }: Props) => {
  const left = useCountdown(examTestInfo.endTime, onEndTime, now);
  const [first] = useState(left);
  useExamWatch(examTestInfo, left);
  return (
    <View style={styles.frame}>
      <Text role="timer" style={styles.time}>
        {/* Pupils know it so: the clock begins to run with its first tick. */}
        {convertCountdown(left === first ? 0 : left)}
      </Text>
    </View>
  );
};

const styles = StyleSheet.create({
  frame: {
    minWidth: 70,
    alignItems: 'center',
    paddingHorizontal: 8,
    paddingVertical: 4,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: COLORS.WHITE,
    borderRadius: 6,
  },
  time: { ...textStyle('bold', 15, COLORS.WHITE), fontVariant: ['tabular-nums'] },
});
