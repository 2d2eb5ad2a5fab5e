import { type ReactNode, type Ref, useEffect, useImperativeHandle, useState } from 'react';
import { Animated, type StyleProp, type ViewStyle } from 'react-native';
import { isMotionReduced, useNativeDriver } from './motion';

export type SlideInRightHandle = { start(): void };

type Props = {
  ref?: Ref<SlideInRightHandle>;
  /** Where it starts, in points right of its place. */
  width?: number;
  duration?: number;
  delay?: number;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** Waits right of its place until `start()`, and comes in anew at each call. */
export const SlideInRight = ({
  ref,
  width = 200,
  duration = 350,
  delay = 100,
  style,
  children,
}: Props) => {
  const [translateX] = useState(() => new Animated.Value(width));
  useEffect(() => () => translateX.stopAnimation(), [translateX]);

  useImperativeHandle(
    ref,
    () => ({
      start: () => {
        if (isMotionReduced()) return translateX.setValue(0);
        translateX.setValue(width);
        Animated.timing(translateX, { toValue: 0, duration, delay, useNativeDriver }).start();
      },
    }),
    [translateX, width, duration, delay],
  );

  return <Animated.View style={[style, { transform: [{ translateX }] }]}>{children}</Animated.View>;
};
