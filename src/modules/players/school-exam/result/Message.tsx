import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useCountdown } from '@/shared/hooks/useEverySecond';
import { COLORS } from '@/shared/theme/colors';
import { textStyle } from '@/shared/theme/text';
import { trustedNow } from '@/shared/trustedNow';

/** Seconds until another look. */
const PATIENCE = 120;

type Props = { title: string; message: string; onCountdownEnd: () => void };

/** What there is to wait for, and how long until the next try. */
export const Message = ({ title, message, onCountdownEnd }: Props) => {
  const [end] = useState(() => trustedNow() / 1000 + PATIENCE);
  const left = useCountdown(end, onCountdownEnd);
  return (
    <View style={styles.panel}>
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
      <Text style={styles.message}>{message}</Text>
      <View style={styles.circle}>
        <Text role="timer" style={styles.seconds}>
          {left}s
        </Text>
      </View>
    </View>
  );
};

const CIRCLE = 120;

const styles = StyleSheet.create({
  panel: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 12, padding: 24 },
  title: { ...textStyle('bold', 18, COLORS.GRAY), textAlign: 'center' },
  message: { ...textStyle('regular', 15, COLORS.GRAY), textAlign: 'center' },
  circle: {
    width: CIRCLE,
    height: CIRCLE,
    marginTop: 12,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 4,
    borderColor: COLORS.LINE_LIGHT,
    borderRadius: CIRCLE / 2,
  },
  seconds: { ...textStyle('bold', 30, COLORS.GRAY), fontVariant: ['tabular-nums'] },
});
