import { type StyleProp, StyleSheet, Text, type TextStyle } from 'react-native';
import { useCountdown } from '@/shared/hooks/useEverySecond';
import { COLORS } from '@/shared/theme/colors';
import { RFFonsize } from '@/shared/theme/sizing';
import { textStyle } from '@/shared/theme/text';
import { countDown } from '@/shared/time';

type Props = {
  /** Unix seconds. */
  endTime: number;
  handleTimeEnd?: () => void;
  styleTime?: StyleProp<TextStyle>;
};

/** The time that is left, in words. */
export const CountdownText = ({ endTime, handleTimeEnd, styleTime }: Props) => {
  useCountdown(endTime, handleTimeEnd);
  return <Text style={[styles.text, styleTime]}>{countDown(endTime)}</Text>;
};

const styles = StyleSheet.create({
  text: { textAlign: 'center', ...textStyle('regular', RFFonsize(11), COLORS.WHITE) },
});
