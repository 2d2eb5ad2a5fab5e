import { StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { COLORS } from '@/shared/theme/colors';
import { RFFonsize } from '@/shared/theme/sizing';
import { textStyle } from '@/shared/theme/text';
import { convertSeconds } from '@/shared/time';
import { HeaderTag } from '@/shared/widgets/HeaderTag';
import { Icon } from '@/shared/widgets/Icon';
import { RippleTouchable } from '@/shared/widgets/RippleTouchable';
import { useHomeworkCountdown } from './timeEnd';

const AssignmentTimer = ({ endTime, onEnd }: { endTime: number; onEnd: () => void }) => (
  <Text role="timer" style={styles.time}>
    {convertSeconds(useHomeworkCountdown(endTime, onEnd))}
  </Text>
);

type Props = {
  tag: string;
  /** Of a timed homework, in Unix seconds. */
  endTime: number | undefined;
  onEnd: () => void;
  onPause: () => void;
};

/** Over homework that is a document: what it is, how long there is left, and a rest. */
export const PlayerHeader = ({ tag, endTime, onEnd, onPause }: Props) => (
  <View style={[styles.bar, { paddingTop: useSafeAreaInsets().top + 10 }]}>
    <HeaderTag tag={tag} />
    {endTime !== undefined && <AssignmentTimer endTime={endTime} onEnd={onEnd} />}
    <View style={styles.rest} />
    <RippleTouchable aria-label="Tạm dừng" hitSlop={12} onPress={onPause} style={styles.pause}>
      <Icon name="pause" size={18} color={COLORS.WHITE} />
    </RippleTouchable>
  </View>
);

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingBottom: 10,
    paddingLeft: 20,
    backgroundColor: COLORS.DARK_BLUE,
  },
  time: { ...textStyle('bold', RFFonsize(15), COLORS.WHITE), marginLeft: 6 },
  rest: { flex: 1 },
  pause: { minHeight: 30, justifyContent: 'center', paddingHorizontal: 20 },
});
