import type { ReactNode } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { COLORS } from '@/shared/theme/colors';
import { textStyle } from '@/shared/theme/text';
import { Icon } from '@/shared/widgets/Icon';
import { Loading } from '@/shared/widgets/Loading';

const two = (number: number) => String(Math.floor(number)).padStart(2, '0');

/** "HH:mm:ss", beginning anew after a day. */
export const clockText = (seconds: number) =>
  [(seconds / 3_600) % 24, (seconds / 60) % 60, seconds % 60].map(two).join(':');

/** Leads out of players and results. */
export const BackSquare = ({ onPress, disabled }: { onPress: () => void; disabled?: boolean }) => (
  <Pressable
    role="button"
    aria-label="Back"
    disabled={disabled}
    hitSlop={8}
    onPress={onPress}
    style={[styles.back, disabled && styles.pressed]}
  >
    <View style={styles.chevron}>
      <Icon name="angle-right" size={16} color={COLORS.DARK_BLUE} />
    </View>
  </Pressable>
);

type Props = {
  /** Drawn each second: a component of its own, so that nothing else is. */
  clock: ReactNode;
  /** What its button does: hands in. None until there is something. */
  action?: string;
  isBusy?: boolean;
  onAction: () => void;
  goBack: () => void;
};

export const IeltsPlayerHeader = ({ clock, action, isBusy, onAction, goBack }: Props) => (
  <View style={styles.bar}>
    <BackSquare onPress={goBack} disabled={isBusy} />
    <Icon name="clock" size={18} color={COLORS.WHITE} />
    {clock}
    <View style={styles.gap} />
    {action && (
      <Pressable
        role="button"
        disabled={isBusy}
        hitSlop={6}
        onPress={onAction}
        style={({ pressed }) => [styles.action, (pressed || isBusy) && styles.pressed]}
      >
        <Text style={styles.label}>{action}</Text>
        <Loading loading={Boolean(isBusy)} />
      </Pressable>
    )}
  </View>
);

export const ClockText = ({ seconds }: { seconds: number }) => (
  <Text role="timer" style={styles.time}>
    {clockText(seconds)}
  </Text>
);

const styles = StyleSheet.create({
  bar: {
    height: 48,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 10,
    backgroundColor: COLORS.DARK_BLUE,
  },
  back: {
    width: 30,
    height: 30,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 5,
    backgroundColor: COLORS.WHITE,
  },
  chevron: { transform: [{ rotate: '180deg' }] },
  time: { ...textStyle('bold', 15, '#ffc107'), fontVariant: ['tabular-nums'] },
  gap: { flex: 1 },
  action: {
    minWidth: 80,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 12,
    borderRadius: 5,
    backgroundColor: COLORS.WHITE,
  },
  pressed: { opacity: 0.6 },
  label: textStyle('bold', 15, COLORS.DARK_BLUE),
});
