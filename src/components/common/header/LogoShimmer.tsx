import type { ReactNode } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { ShimmerBar } from '@/shared/widgets/ShimmerBar';
import { type SwingProps, useSwing } from '@/shared/widgets/swing';

/** Swells and shrinks as long as it is shown. */
export const PulseView = ({ children, ...swing }: SwingProps & { children?: ReactNode }) => {
  const scale = useSwing(0.8, [1, 0.8], swing);
  return (
    <Animated.View style={[swing.style, { transform: [{ scale }] }]}>{children}</Animated.View>
  );
};

/** Stands where the logo will be. */
export const LogoShimmer = () => (
  <PulseView>
    <ShimmerBar autoRun width={130} height={30} style={styles.bar} />
  </PulseView>
);

const styles = StyleSheet.create({ bar: { marginLeft: -15, borderRadius: 5 } });
