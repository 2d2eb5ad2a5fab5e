import { useEffect, useRef, useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { getAppState } from '@/platform/app-state';
import { type OpenedSound, onTap, openSound, SILENT } from '@/platform/sounds';
import { useOnLeave } from '@/shared/hooks/useOnLeave';
import { RFFonsize } from '@/shared/theme/sizing';
import { textStyle } from '@/shared/theme/text';
import { minuteText } from '@/shared/time';
import { trustedNow } from '@/shared/trustedNow';
import { Icon } from '@/shared/widgets/Icon';
import { SeekBar } from '@/shared/widgets/SeekBar';

/** Milliseconds between two looks whether a hidden recording is heard. */
const PAUSE = 3_000;

type Props = {
  source: string;
  /** Begins again at its end. */
  isRepeated?: boolean;
  autoPlay?: boolean;
  /** Heard, not seen. It keeps to the clock by which it began, whatever else has paused it. */
  hideAudio?: boolean;
  /** Seconds. */
  startFrom?: number;
  /** Something else must be heard now. */
  isMuted?: boolean;
};

export const AudioPlayerCustomize = ({
  source,
  isRepeated = false,
  autoPlay = false,
  hideAudio = false,
  startFrom = 0,
  isMuted = false,
}: Props) => {
  const sound = useRef<OpenedSound>(undefined);
  const [state, setState] = useState(SILENT);

  useEffect(() => {
    /** When its beginning was heard, or would have been. */
    let begun = trustedNow() - startFrom * 1000;
    let wasEnded = false;
    let wasHalted = false;
    const opened = openSound(source, next => {
      if (next.ended && !wasEnded && isRepeated) {
        begun = trustedNow();
        // A practice may have been left open. In a test somebody listens until the time is over.
        opened.play(hideAudio);
      }
      wasEnded = next.ended;
      if (!hideAudio) return setState(next);
      wasHalted = !next.ended && (wasHalted || next.halted);
      if (!next.playing || next.failed || !wasHalted) return;
      wasHalted = false;
      const passed = (trustedNow() - begun) / 1000;
      opened.seek(passed % (next.length || Number.POSITIVE_INFINITY));
    });
    sound.current = opened;
    if (startFrom > 0) opened.seek(startFrom);
    if (autoPlay || startFrom > 0) opened.play();
    // Nobody could start it by hand.
    const stopListening = hideAudio && autoPlay ? onTap(opened.playOn) : undefined;
    const timer = hideAudio
      ? setInterval(() => getAppState() === 'active' && opened.playOn(), PAUSE)
      : undefined;
    return () => {
      stopListening?.();
      clearInterval(timer);
      sound.current = undefined;
      opened.close();
    };
  }, [source, isRepeated, autoPlay, hideAudio, startFrom]);

  useEffect(() => {
    if (isMuted) sound.current?.pause();
  }, [isMuted]);
  useOnLeave(() => {
    // Nobody could go on with a hidden one.
    if (!hideAudio) sound.current?.pause();
  });

  if (hideAudio) return null;
  const { position, length, playing } = state;
  return (
    <View style={styles.box}>
      <View style={styles.pill}>
        <Pressable
          role="button"
          aria-label={playing ? 'Pause' : 'Play'}
          hitSlop={10}
          onPress={() => (playing ? sound.current?.pause() : sound.current?.play())}
        >
          <Icon name={playing ? 'pause' : 'play'} size={16} color="#5679de" />
        </Pressable>
        <SeekBar
          position={position}
          duration={length}
          width={170}
          color="#5679de"
          trackColor="#c1c2c3"
          onSeek={seconds => sound.current?.seek(seconds)}
        />
        <Text style={styles.time}>
          {length > 0 ? `${minuteText(position)}/${minuteText(length)}` : minuteText(position)}
        </Text>
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    margin: 10,
    padding: 8,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: '#ccc',
    borderRadius: 5,
  },
  pill: {
    width: 310,
    maxWidth: '100%',
    height: 34,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 12,
    borderRadius: 17,
    backgroundColor: '#F1F3F4',
  },
  time: { ...textStyle('regular', RFFonsize(11), '#5679de'), fontVariant: ['tabular-nums'] },
});
