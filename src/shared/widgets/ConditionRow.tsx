import { ActivityIndicator, Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { COLORS } from '@/shared/theme/colors';
import { RFFonsize } from '@/shared/theme/sizing';
import { textStyle } from '@/shared/theme/text';

const ICONS = {
  passed: require('@/asserts/icon/icon_checked.png'),
  failed: require('@/asserts/icon/icon_checked_false.png'),
  /** For what the pupil can put right at once. */
  warning: require('@/asserts/icon/_warning_icon.png'),
};

type Props = {
  state: keyof typeof ICONS | 'checking';
  text: string;
  /** Follows the text in bold. */
  value?: string;
  /** Offered once the check has ended. */
  action?: { title: string; onPress: () => void };
};

const Busy = () => (
  <ActivityIndicator aria-label="Đang kiểm tra" size="small" color={COLORS._828282} />
);

/** One thing that a device must have before an exam. */
export const ConditionRow = ({ state, text, value, action }: Props) => (
  <View style={styles.row}>
    <View style={styles.icon}>
      {state === 'checking' ? (
        <Busy />
      ) : (
        <Image
          alt={state === 'passed' ? 'Đạt' : 'Chưa đạt'}
          source={ICONS[state]}
          style={state === 'warning' && styles.warning}
        />
      )}
    </View>
    <Text style={styles.text}>
      {text}
      {value ? <Text style={styles.value}> {value}</Text> : null}
    </Text>
    {state === 'checking' ? (
      <Busy />
    ) : (
      action && (
        <Pressable
          role="button"
          hitSlop={10}
          onPress={action.onPress}
          style={({ pressed }) => [styles.button, pressed && styles.pressed]}
        >
          <Text style={styles.label}>{action.title}</Text>
        </Pressable>
      )
    )}
  </View>
);

const size = RFFonsize(14);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingVertical: 12 },
  icon: { width: 24, alignItems: 'center' },
  warning: { transform: [{ scale: 1.4 }] },
  text: { ...textStyle('regular', size, COLORS.BLACK), flex: 1, marginHorizontal: 10 },
  value: textStyle('bold'),
  button: {
    paddingHorizontal: 12,
    paddingVertical: 2,
    borderRadius: 5,
    backgroundColor: 'orange',
  },
  pressed: { opacity: 0.7 },
  label: textStyle('regular', size, COLORS.WHITE),
});
