import type { ReactNode } from 'react';
import { Animated } from 'react-native';
import { type SwingProps, useSwing } from '@/shared/widgets/swing';

/** Moves its content up and down without end. */
export const BobbingView = ({ children, ...swing }: SwingProps & { children: ReactNode }) => {
  const translateY = useSwing(2, [15, 0], swing);
  return (
    <Animated.View style={[swing.style, { transform: [{ translateY }] }]}>{children}</Animated.View>
  );
};
