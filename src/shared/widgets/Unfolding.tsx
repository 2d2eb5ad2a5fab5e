import { type ReactNode, useEffect, useRef, useState } from 'react';
import { Animated, View } from 'react-native';
import { useSteady } from '../hooks/useSteady';
import { isMotionReduced } from './motion';

const DURATION = 400;

type Props = { isOpen: boolean; onOpen?: () => void; children: () => ReactNode };

/** Unfolds and folds its content, which exists only while something of it is seen. */
export const Unfolding = ({ isOpen, onOpen, children }: Props) => {
  const [part] = useState(() => new Animated.Value(isOpen ? 1 : 0));
  const [height] = useState(() => new Animated.Value(0));
  const [isStill, setStill] = useState(true);
  const [isDrawn, setDrawn] = useState(isOpen);
  const wasOpen = useRef(isOpen);
  const tell = useSteady(() => onOpen?.());
  if (isOpen && !isDrawn) setDrawn(true);

  useEffect(() => {
    if (wasOpen.current === isOpen) return;
    wasOpen.current = isOpen;
    setStill(false);
    const animation = Animated.timing(part, {
      toValue: isOpen ? 1 : 0,
      duration: isMotionReduced() ? 0 : DURATION,
      useNativeDriver: false,
    });
    animation.start(({ finished }) => {
      if (!finished) return;
      setStill(true);
      setDrawn(isOpen);
      if (isOpen) tell();
    });
    return () => animation.stop();
  }, [isOpen, part, tell]);

  if (!isDrawn) return null;
  // An open one is as high as its content, which may grow: a section may hold sections.
  const isFree = isStill && isOpen && wasOpen.current;
  return (
    <Animated.View
      style={{ overflow: 'hidden', height: isFree ? undefined : Animated.multiply(part, height) }}
    >
      <View
        onLayout={({ nativeEvent }) => height.setValue(nativeEvent.layout.height)}
        style={isFree ? undefined : { position: 'absolute', top: 0, right: 0, left: 0 }}
      >
        {children()}
      </View>
    </Animated.View>
  );
};
