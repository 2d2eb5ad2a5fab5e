import { useEffect, useRef, useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { type OpenedSound, openSound, type SoundState } from '@/platform/sounds';
import { useOnLeave } from '@/shared/hooks/useOnLeave';
import { COLORS } from '@/shared/theme/colors';
import { textStyle } from '@/shared/theme/text';
import { minuteText } from '@/shared/time';
import { Icon } from '@/shared/widgets/Icon';
import { SeekBar } from '@/shared/widgets/SeekBar';

/** Plays a recording. It loads at the first play, so that a result costs nothing until then. */
export const AudioRow = ({ address, isQuiet = false }: { address: string; isQuiet?: boolean }) => {
  const sound = useRef<OpenedSound>(undefined);
  const [state, setState] = useState<SoundState>();
  useEffect(
    () => () => {
      sound.current?.close();
      sound.current = undefined;
    },
    [],
  );
  useEffect(() => {
    if (isQuiet) sound.current?.pause();
  }, [isQuiet]);
  useOnLeave(() => sound.current?.pause());

  const { playing = false, position = 0, length = 0 } = state ?? {};
  const toggle = () => {
    if (playing) return sound.current?.pause();
    sound.current ??= openSound(address, setState);
    sound.current.play();
  };
  return (
    <View style={styles.pill}>
      <Pressable
        role="button"
        aria-label={playing ? 'Tạm dừng' : 'Nghe'}
        hitSlop={12}
        onPress={toggle}
      >
        <Icon name={playing ? 'pause' : 'play'} size={14} color={COLORS.BLACK} />
      </Pressable>
      <SeekBar
        position={position}
        duration={length}
        width={80}
        onSeek={seconds => sound.current?.seek(seconds)}
      />
      <Text style={styles.time}>
        {minuteText(Math.round(position))}/{minuteText(Math.round(length))}
      </Text>
    </View>
  );
};

const styles = StyleSheet.create({
  pill: {
    width: 200,
    height: 30,
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    justifyContent: 'space-evenly',
    borderRadius: 15,
    backgroundColor: '#F1F3F4',
  },
  time: { ...textStyle('regular', 12, COLORS.TEXT), fontVariant: ['tabular-nums'] },
});
