import { type Ref, useImperativeHandle, useState } from 'react';
import { Animated, Easing, Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { TypeApp } from '@/shared/constants/playerEnums';
import { COLORS } from '@/shared/theme/colors';
import { useNativeDriver } from '@/shared/widgets/motion';

export type LoadingOverlayHandle = {
  start(): void;
  stop(): void;
};

type Props = {
  ref?: Ref<LoadingOverlayHandle>;
  typeApp?: TypeApp;
  /** The first load is still running. */
  loading: boolean;
};

const product = require('@/modules/assets/images/velmora-logo.png');
const logos: { [Edition in TypeApp]?: ImageSourcePropType } = {
  [TypeApp.Corvane]: require('@/modules/assets/images/corvane-logo.png'),
  [TypeApp.Kids]: require('@/modules/assets/images/logo.png'),
};

/** Covers a player's question area until its first page is there. Last child of that area. */
export const LogoLoadingOverlay = ({ ref, typeApp, loading }: Props) => {
  const [scale] = useState(() => new Animated.Value(0));
  const [turn] = useState(() => new Animated.Value(0));

  useImperativeHandle(
    ref,
    () => ({
      start() {
        Animated.timing(scale, { toValue: 2, duration: 400, useNativeDriver }).start();
        turn.setValue(0);
        Animated.loop(
          Animated.timing(turn, {
            toValue: 1,
            duration: 2000,
            easing: Easing.inOut(Easing.ease),
            useNativeDriver,
            isInteraction: false,
          }),
        ).start();
      },
      stop() {
        Animated.spring(scale, { toValue: 0, useNativeDriver }).start();
      },
    }),
    [scale, turn],
  );

  if (!loading) return <View style={styles.strip} />;
  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '360deg'] });
  return (
    <Animated.View role="progressbar" style={[styles.panel, { transform: [{ scale }] }]}>
      <View style={styles.holder}>
        <Animated.View style={[styles.ring, { transform: [{ rotate }] }]} />
        <Image source={(typeApp && logos[typeApp]) ?? product} style={styles.logo} />
      </View>
    </Animated.View>
  );
};

// The panel shows at twice its size.
const RING = 46;

const styles = StyleSheet.create({
  strip: { height: 3 },
  panel: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: 400,
    backgroundColor: COLORS.WHITE,
  },
  holder: { width: RING, height: RING, alignItems: 'center', justifyContent: 'center' },
  ring: {
    ...StyleSheet.absoluteFill,
    borderRadius: RING / 2,
    borderWidth: 1.5,
    borderTopColor: 'rgb(255, 185, 83)',
    borderRightColor: 'rgb(45, 156, 219)',
    borderBottomColor: 'rgb(34, 194, 178)',
    borderLeftColor: COLORS.ROSE,
  },
  logo: { width: 28, height: 28, resizeMode: 'contain' },
});
