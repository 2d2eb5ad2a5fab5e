import { useState } from 'react';
import { Pressable, StyleSheet, Text } from 'react-native';
import { TypeApp } from '@/shared/constants/playerEnums';
import { COLORS } from '@/shared/theme/colors';
import { textStyle } from '@/shared/theme/text';
import { convertCountdown } from '@/shared/time';
import type { TestQuestion } from '@/store/test-playing/types';
import { HeaderBand, headerColor } from '../shared/HeaderBand';
import { useServerCountdown } from '../shared/useServerCountdown';

type TimerProps = {
  /** Unix seconds, as is `serverTime`. */
  endTimeByTest: number | undefined;
  serverTime: number | undefined;
  loading: boolean;
  color?: string;
  onEndTime: () => void;
};

export const TestHeaderTimer = (props: TimerProps) => {
  const { endTimeByTest, serverTime, loading, color = 'black', onEndTime } = props;
  const left = useServerCountdown({
    endTime: endTimeByTest,
    serverTime,
    isRunning: !loading,
    onEnd: onEndTime,
  });
  return (
    <Text role="timer" style={[styles.time, { color }]}>
      {convertCountdown(left)}
    </Text>
  );
};

type Props = {
  typeApp: TypeApp;
  goBack: () => void;
  /** The first load is still running: no countdown. */
  loading: boolean;
  /** "Nộp bài" */
  confirmPress: () => void;
  currentQuestion: TestQuestion | null;
  onEndTime: () => void;
};

export const TestHeader = (props: Props) => {
  const { typeApp, goBack, loading, confirmPress, currentQuestion, onEndTime } = props;
  // The time runs on while a question can't be loaded.
  const [timed, setTimed] = useState(currentQuestion);
  if (currentQuestion && currentQuestion !== timed) setTimed(currentQuestion);
  const isKids = typeApp === TypeApp.Kids;
  const color = typeApp === TypeApp.Corvane ? COLORS.VIOLET : COLORS.WHITE;
  return (
    <HeaderBand typeApp={typeApp} goBack={goBack}>
      {!loading && (
        <TestHeaderTimer
          endTimeByTest={timed?.endTimeByTest}
          serverTime={timed?.serverTime}
          loading={loading}
          color={headerColor(typeApp)}
          onEndTime={onEndTime}
        />
      )}
      <Pressable
        role="button"
        hitSlop={8}
        onPress={confirmPress}
        style={({ pressed }) => [styles.submit, isKids && styles.kids, pressed && styles.pressed]}
      >
        <Text style={[styles.label, { color }]}>Nộp bài</Text>
      </Pressable>
    </HeaderBand>
  );
};

const styles = StyleSheet.create({
  time: { ...textStyle('bold', 18), fontVariant: ['tabular-nums'] },
  submit: { marginLeft: 'auto', paddingVertical: 6 },
  kids: { paddingHorizontal: 16, borderRadius: 18, backgroundColor: COLORS.KIDS_SUN },
  pressed: { opacity: 0.6 },
  label: textStyle('bold', 16),
});
