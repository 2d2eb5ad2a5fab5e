/*
 * Plays the sound at an address, with a seek bar and buttons to jump, pause and play. Nothing is
 * opened until the first press on play; from then on the sound in the ref reports its state, and
 * the bar is drawn from that. The ref also tells which sound counts: a report from another one is
 * dropped. A new address or leaving the screen closes the sound, and a failure closes it too, so
 * that the next press opens a fresh one.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { type OpenedSound, openSound, SILENT } from '@/platform/sounds';
import { COLORS } from '@/shared/theme/colors';
import { textStyle } from '@/shared/theme/text';
import { Icon, type IconName } from '@/shared/widgets/Icon';
import { RippleTouchable } from '@/shared/widgets/RippleTouchable';
import { SeekBar } from '@/shared/widgets/SeekBar';

/**
 * Seconds for a jump back or forward. The labels of the two buttons spell the number out and must
 * change with it.
 */
const STEP = 2;

/** "00:01:05" */
const clock = (seconds: number) =>
  [seconds / 3600, (seconds / 60) % 60, seconds % 60]
    .map(part => String(Math.floor(part)).padStart(2, '0'))
    .join(':');

type Props = {
  urlMedia: string;
  /** Pauses the sound at each change. */
  isPause: boolean;
};

const Control = (props: { label: string; name: IconName; size?: number; onPress: () => void }) => (
  <RippleTouchable aria-label={props.label} onPress={props.onPress} style={styles.control}>
    <Icon name={props.name} size={props.size ?? 20} color={COLORS.DARK_BLUE} />
  </RippleTouchable>
);

/** What a group of questions is about. It goes on while the pupil walks through them. */
export const MockExamAudioBar = ({ urlMedia, isPause }: Props) => {
  // Sets the seek bar's length: a window of 360 leaves 190 for it, and from 640 upwards it stays
  // at 470.
  const { width } = useWindowDimensions();
  // Undefined before the first play, after a failure and after a change of address. Pause and seek
  // then do nothing.
  const sound = useRef<OpenedSound>(undefined);
  const [state, setState] = useState(SILENT);

  // biome-ignore lint/correctness/useExhaustiveDependencies: another address is another sound.
  useEffect(
    () => () => {
      // Runs with the old sound still in the ref, before anything of the new address can play.
      // Without it the old sound would go on under the new question, and `play` would take it up
      // again.
      sound.current?.close();
      sound.current = undefined;
      setState(SILENT);
    },
    [urlMedia],
  );
  // biome-ignore lint/correctness/useExhaustiveDependencies: any change pauses.
  useEffect(() => sound.current?.pause(), [isPause]);

  const play = () => {
    const opened =
      sound.current ??
      openSound(urlMedia, next => {
        // A closed sound may still report; its news must not overwrite the state of the one that
        // followed.
        if (sound.current !== opened) return;
        setState(next.failed ? SILENT : next);
        // The next press loads it anew.
        if (!next.failed) return;
        // The ref is emptied before the closing, so a report that `close` itself sets off is
        // ignored by the check above.
        sound.current = undefined;
        opened.close();
      });
    // Must stand before `play`: a report that comes while the ref is still empty would be dropped.
    sound.current = opened;
    opened.play();
  };

  const { position, length, playing, ended } = state;
  // A sound that has ended is shown at its start, so a jump forward from there goes to second 2,
  // not beyond the end.
  const shown = ended ? 0 : position;
  // Keeps the target within the sound: from second 1 a jump back gives -1 and lands on 0; in a
  // sound of 60 seconds a jump forward from 59 gives 61 and lands on 60.
  const seek = (seconds: number) => sound.current?.seek(Math.max(0, Math.min(length, seconds)));
  return (
    <View style={styles.box}>
      <View style={styles.row}>
        <Text style={styles.time}>{clock(shown)}</Text>
        <SeekBar
          position={shown}
          duration={length}
          width={Math.min(width, 640) - 170}
          color={COLORS.DARK_BLUE}
          hasKnob
          onSeek={seek}
        />
        <Text style={styles.time}>{clock(length)}</Text>
      </View>
      <View style={styles.row}>
        <Control label="Lùi 2 giây" name="backward" onPress={() => seek(shown - STEP)} />
        {playing ? (
          <Control label="Dừng" name="pause" size={26} onPress={() => sound.current?.pause()} />
        ) : (
          <Control label="Nghe" name="play" size={26} onPress={play} />
        )}
        <Control label="Tiến 2 giây" name="forward" onPress={() => seek(shown + STEP)} />
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  box: {
    paddingTop: 4,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: COLORS.LINE,
    backgroundColor: COLORS.WHITE,
  },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 12 },
  time: { ...textStyle('regular', 12, COLORS.TEXT_SOFT), fontVariant: ['tabular-nums'] },
  control: { width: 44, height: 40, alignItems: 'center', justifyContent: 'center' },
});
