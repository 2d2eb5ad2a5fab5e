/*
 * A pressable that shows a ripple at each press. Where the system has one, `android_ripple` does
 * the work; on iOS and in browsers a press adds a circle to the state, which grows and fades in a
 * clipped layer above the content and is removed when its animation ends. The caller's `onPress`
 * runs at once and doesn't wait for the ripple.
 */
import { type ReactNode, useRef, useState } from 'react';
import {
  Animated,
  Easing,
  type GestureResponderEvent,
  Pressable,
  type PressableProps,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { isBrowser, platformName } from '@/platform/device-info';
import { appColors, COLORS } from '@/shared/theme/colors';
import { commonStyles, uiSizes } from '@/shared/theme/styles';
import { useNativeDriver } from './motion';

/**
 * `style` is narrowed to plain styles: the function of the pressed state that `Pressable` also
 * takes is left out.
 */
export type RippleTouchableProps = Omit<PressableProps, 'children' | 'style'> & {
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  /** The ripple's colour, size, opacity, duration and corners; Android has a ripple of its own. */
  color?: string;
  size?: number | string;
  opacity?: number;
  duration?: number;
  /**
   * Rounds only the layer that clips the ripple, so it should match the corners in `style`, as the
   * 5 of `SchoolCard` does.
   */
  radius?: number;
};

const isIos = platformName === 'ios';
const hasSystemRipple = !isIos && !isBrowser;

/**
 * `growth` drives both size and fading: at 0.5 a circle has half its diameter and half its first
 * opacity.
 */
type Circle = { id: number; growth: Animated.Value };

/** The app's general touchable: cards, rows, menu entries and most buttons are made of it. */
export const RippleTouchable = ({
  children,
  style,
  color = appColors.colorRippleMain,
  size = 80,
  opacity = uiSizes.rippleOpacityDefault,
  duration = uiSizes.rippleDurationDefault,
  radius = 40,
  onPress,
  ...rest
}: RippleTouchableProps) => {
  const [circles, setCircles] = useState<Circle[]>([]);
  // Gives each circle a key of its own. A ref, since counting needs no redraw.
  const count = useRef(0);

  const press = (event: GestureResponderEvent) => {
    if (!hasSystemRipple) {
      const circle = { id: count.current++, growth: new Animated.Value(0) };
      // Quick taps have several circles running at once. Adding and removing therefore start from
      // the newest list, and each animation takes away its own circle only.
      setCircles(running => [...running, circle]);
      Animated.timing(circle.growth, {
        toValue: 1,
        duration,
        easing: Easing.out(Easing.ease),
        useNativeDriver,
      }).start(() => setCircles(running => running.filter(({ id }) => id !== circle.id)));
    }
    onPress?.(event);
  };

  // Strings count by their leading number: '120px' gives 120, and '50%' gives 50 points, not a
  // share. What has no such number falls back to 80, and so does 0.
  const diameter = Number.parseInt(String(size), 10) || 80;
  // `rest` follows the defaults, so a caller may replace role, hit area or system ripple. `press`
  // comes after it and passes the event on.
  return (
    <Pressable
      role="button"
      hitSlop={isIos ? commonStyles.hitSlop : undefined}
      android_ripple={{ color: COLORS.RIPPLE, borderless: false }}
      {...rest}
      onPress={press}
      style={style}
    >
      {children}
      {circles.length > 0 && (
        <View style={[styles.ripples, { borderRadius: radius }]}>
          {circles.map(({ id, growth }) => (
            <Animated.View
              key={id}
              style={{
                position: 'absolute',
                width: diameter,
                height: diameter,
                borderRadius: diameter / 2,
                backgroundColor: isIos ? color : COLORS.RIPPLE,
                opacity: growth.interpolate({ inputRange: [0, 1], outputRange: [opacity, 0] }),
                transform: [{ scale: growth }],
              }}
            />
          ))}
        </View>
      )}
    </Pressable>
  );
};

const styles = StyleSheet.create({
  ripples: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    pointerEvents: 'none',
  },
});
