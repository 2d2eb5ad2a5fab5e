import { type ComponentProps, useEffect, useRef, useState } from 'react';
import {
  Animated,
  type DimensionValue,
  Image,
  type ImageSourcePropType,
  Pressable,
  StyleSheet,
} from 'react-native';
import { DOUBLE_TAP } from '@/shared/secondTap';
import { COLORS } from '@/shared/theme/colors';
import { textStyle } from '@/shared/theme/text';
import { useNativeDriver } from '@/shared/widgets/motion';
import { useSettled } from './useSettled';

export type OutlineButtonProps = {
  title?: string;
  onPress?: () => void;
  /** Presses are ignored; the label stays. */
  loading?: boolean;
  color?: string;
  fontSize?: number;
  backgroundColor?: string;
  borderColor?: string;
  borderWidth?: number;
  borderRadius?: number;
  width?: DimensionValue;
  height?: number;
  prefixIcon?: ImageSourcePropType;
  suffixIcon?: ImageSourcePropType;
  style?: ComponentProps<typeof Animated.View>['style'];
};

/** The players' button: springs under the finger, and takes one press in half a second, none in its first. */
export const OutlineButton = ({
  title,
  onPress,
  loading = false,
  color = COLORS.TEXT_BUTTON,
  fontSize = 14,
  backgroundColor = 'transparent',
  borderColor = COLORS.LINE,
  borderWidth = 1,
  borderRadius = 0,
  width,
  height = 40,
  prefixIcon,
  suffixIcon,
  style,
}: OutlineButtonProps) => {
  const [scale] = useState(() => new Animated.Value(1));
  const isSettled = useSettled();
  const lock = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(lock.current), []);

  const spring = (toValue: number) => () =>
    Animated.spring(scale, { toValue, friction: 3, useNativeDriver }).start();

  const press = () => {
    if (loading || lock.current) return;
    lock.current = setTimeout(() => {
      lock.current = undefined;
    }, DOUBLE_TAP);
    onPress?.();
  };

  return (
    <Animated.View style={[{ width, transform: [{ scale }] }, style]}>
      <Pressable
        role="button"
        aria-busy={loading}
        disabled={!isSettled}
        onPress={press}
        onPressIn={spring(0.95)}
        onPressOut={spring(1)}
        style={[styles.box, { height, backgroundColor, borderColor, borderWidth, borderRadius }]}
      >
        {prefixIcon && <Image source={prefixIcon} />}
        <Animated.Text numberOfLines={1} style={[styles.label, { color, fontSize }]}>
          {title}
        </Animated.Text>
        {suffixIcon && <Image source={suffixIcon} />}
      </Pressable>
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  box: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8 },
  label: textStyle('bold'),
});
