import { useRef, useState } from 'react';
import { PanResponder, StyleSheet, View } from 'react-native';
import { COLORS } from '@/shared/theme/colors';

type Props = {
  /** In seconds. */
  position: number;
  duration: number;
  /** Where the finger has left the bar. */
  onSeek: (position: number) => void;
  /** Where it is meanwhile. */
  onSlide?: (position: number) => void;
  width?: number;
  height?: number;
  color?: string;
  trackColor?: string;
  /** Shows a knob to take hold of. */
  hasKnob?: boolean;
};

const KNOB = 16;

const percentOf = (part: number, whole: number) =>
  whole > 0 ? Math.max(0, Math.min(100, Math.round((part / whole) * 100))) : 0;

/** How far a sound has played. A touch goes to its place, by whole per cents. */
export const SeekBar = (props: Props) => {
  const { position, duration, width = 200, height = 4, color = COLORS.PLAYER_BLUE } = props;
  const { trackColor = COLORS.TRACK, hasKnob = false } = props;
  // While a finger is down the bar follows it, whatever the sound tells.
  const [held, setHeld] = useState<number>();
  const newest = useRef(props);
  newest.current = props;

  const [pad] = useState(() => {
    let start = 0;
    let percent = 0;
    const seconds = () => (newest.current.duration * percent) / 100;
    const follow = (place: number) => {
      percent = percentOf(place, newest.current.width ?? 200);
      setHeld(percent);
      newest.current.onSlide?.(seconds());
    };
    const end = () => {
      setHeld(undefined);
      newest.current.onSeek(seconds());
    };
    return PanResponder.create({
      onStartShouldSetPanResponder: () => newest.current.duration > 0,
      // A list around the bar would take the finger away as soon as it strays.
      onPanResponderTerminationRequest: () => false,
      onPanResponderGrant: ({ nativeEvent }) => {
        start = nativeEvent.locationX;
        follow(start);
      },
      onPanResponderMove: (_event, { dx }) => follow(start + dx),
      onPanResponderRelease: end,
      onPanResponderTerminate: () => setHeld(undefined),
    });
  });

  const percent = held ?? percentOf(position, duration);
  const step = (change: number) =>
    props.onSeek(Math.max(0, Math.min(duration, position + change * 5)));
  return (
    <View
      {...pad.panHandlers}
      accessible
      role="slider"
      aria-label="Vị trí phát"
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={percent}
      accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
      onAccessibilityAction={({ nativeEvent }) =>
        step(nativeEvent.actionName === 'increment' ? 1 : -1)
      }
      style={[styles.pad, { width }]}
    >
      <View style={[styles.track, { height, backgroundColor: trackColor }]}>
        <View style={{ width: `${percent}%`, height, backgroundColor: color }} />
      </View>
      {hasKnob && (
        <View
          style={[
            styles.knob,
            { left: (width * percent) / 100 - KNOB / 2, backgroundColor: color },
          ]}
        />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  // Only the pad itself takes touches: their place counts from the touched view.
  pad: { justifyContent: 'center', paddingVertical: 10, pointerEvents: 'box-only' },
  track: { borderRadius: 2, overflow: 'hidden' },
  knob: { position: 'absolute', width: KNOB, height: KNOB, borderRadius: KNOB / 2 },
});
