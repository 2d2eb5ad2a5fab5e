/*
 * Draws the coloured bar at the top of the player: the drawer's button, a tag, the time left and
 * the pause button. The clock's hook sits in a small component of its own, so its ticks draw that
 * text again and leave the bar and its buttons alone. Both presses are handed to the caller; the
 * header keeps no state.
 */
import { StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { COLORS } from '@/shared/theme/colors';
import { RFFonsize } from '@/shared/theme/sizing';
import { textStyle } from '@/shared/theme/text';
import { convertSeconds } from '@/shared/time';
import { HeaderTag } from '@/shared/widgets/HeaderTag';
import { Icon, type IconName } from '@/shared/widgets/Icon';
import { RippleTouchable } from '@/shared/widgets/RippleTouchable';
import { type MockExamTime, useMockExamClock } from './useMockExamClock';

type Props = {
  backgroundColor: string;
  tag: string;
  /**
   * Passed on untouched to the clock's hook. Calling that hook in `MockExamHeader` instead would
   * draw the whole bar anew at each tick.
   */
  time: MockExamTime;
  onOpenDrawer: () => void;
  /**
   * Ends nothing by itself: the player opens its pause dialog here.
   */
  finishTestAction: () => void;
};

/** Alone drawn anew each second. */
const TimeLeft = ({ time }: { time: MockExamTime }) => (
  <Text role="timer" style={styles.time}>
    {convertSeconds(useMockExamClock(time))}
  </Text>
);

const HeaderIcon = (props: { label: string; name: IconName; onPress: () => void }) => (
  <RippleTouchable aria-label={props.label} onPress={props.onPress} style={styles.button}>
    <Icon name={props.name} size={22} color={COLORS.WHITE} />
  </RippleTouchable>
);

export const MockExamHeader = (props: Props) => {
  const { backgroundColor, tag, time, onOpenDrawer, finishTestAction } = props;
  // The inset is padding of the coloured view, so the colour reaches up behind the status bar
  // while the row of 50 stays below it. An inset of 24 makes the header 75 high, its border of 1
  // included.
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.header, { paddingTop: top, backgroundColor }]}>
      <View style={styles.row}>
        <HeaderIcon label="Danh sách câu hỏi" name="menu" onPress={onOpenDrawer} />
        <HeaderTag tag={tag} />
        <TimeLeft time={time} />
        <HeaderIcon label="Tạm dừng" name="pause" onPress={finishTestAction} />
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  header: { borderBottomWidth: 1, borderBottomColor: 'rgba(221, 221, 221, 0.3)' },
  row: { height: 50, flexDirection: 'row', alignItems: 'center', gap: 6, paddingHorizontal: 8 },
  button: { width: 40, height: 40, alignItems: 'center', justifyContent: 'center' },
  time: {
    flex: 1,
    ...textStyle('bold', RFFonsize(15), COLORS.WHITE),
    fontVariant: ['tabular-nums'],
  },
});
