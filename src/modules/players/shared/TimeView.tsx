import { type Ref, useCallback, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { COLORS } from '@/shared/theme/colors';
import { textStyle } from '@/shared/theme/text';

export type TimeViewHandle = {
  start(): void;
  stop(): void;
};

const FIRST = 2;

/**
 * Counts 2, 1, 0 over a footer's button and takes its touches for as long: three seconds in which
 * nobody skips a question that has just come. Lay it over the button, in the same parent.
 */
export const TimeView = ({ ref }: { ref?: Ref<TimeViewHandle> }) => {
  const [digit, setDigit] = useState<number>();
  const timer = useRef<ReturnType<typeof setInterval>>(undefined);

  const stop = useCallback(() => {
    clearInterval(timer.current);
    setDigit(undefined);
  }, []);

  useImperativeHandle(
    ref,
    () => ({
      start() {
        stop();
        let left = FIRST;
        setDigit(left);
        timer.current = setInterval(() => {
          if (left === 0) return stop();
          left -= 1;
          setDigit(left);
        }, 1000);
      },
      stop,
    }),
    [stop],
  );
  useEffect(() => () => clearInterval(timer.current), []);

  if (digit === undefined) return null;
  return (
    <View collapsable={false} style={styles.cover}>
      <View style={styles.ring} />
      <Text style={styles.digit}>{digit}</Text>
    </View>
  );
};

const SIZE = 30;

const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, justifyContent: 'center', paddingLeft: 12 },
  ring: {
    width: SIZE,
    height: SIZE,
    borderRadius: SIZE / 2,
    borderWidth: 2,
    borderColor: COLORS.TEXT_HINT,
    borderLeftColor: 'transparent',
  },
  digit: {
    position: 'absolute',
    left: 12,
    width: SIZE,
    textAlign: 'center',
    ...textStyle('bold'),
    color: COLORS.TEXT_HINT,
  },
});
