/*
 * Lays three rings over the parent that grow and fade again and again, each starting 200 ms after
 * the one before. Unmounting them ends the motion.
 */
import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { isMotionReduced, repeat } from '@/shared/widgets/motion';

const Ring = ({ place }: { place: number }) => {
  const [growth] = useState(() => new Animated.Value(0));
  useEffect(() => {
    // That the microphone runs must still be seen.
    if (isMotionReduced()) return growth.setValue(0.6);
    // Does nothing until the timer has run, so the cleanup can call it even if the ring goes
    // before its turn.
    let stop = () => {};
    // Places 0, 1 and 2 start after 0, 200 and 400 ms.
    const timer = setTimeout(() => {
      stop = repeat(growth, 800);
    }, 200 * place);
    return () => {
      clearTimeout(timer);
      stop();
    };
  }, [growth, place]);
  // Fades as the ring grows: the still ring at 0.6 has an opacity of 0.4.
  const opacity = growth.interpolate({ inputRange: [0, 1], outputRange: [1, 0] });
  return <Animated.View style={[styles.ring, { opacity, transform: [{ scale: growth }] }]} />;
};

/** Go out from the middle of their parent, as long as it records. */
export const PulseRings = () => (
  <View style={styles.layer}>
    {[0, 1, 2].map(place => (
      <Ring key={place} place={place} />
    ))}
  </View>
);

const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  ring: {
    position: 'absolute',
    width: 80,
    height: 80,
    borderRadius: 40,
    backgroundColor: 'rgba(43, 65, 130, 0.2)',
  },
});
