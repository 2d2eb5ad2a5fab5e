/*
 * A button whose content dips in size at a tap, driven by one animated value from 0 to 2. The
 * caller's action waits for the end of that pulse.
 */
import { type ReactNode, useState } from 'react';
import { Animated, Pressable, type StyleProp, type ViewStyle } from 'react-native';
import { commonStyles } from '@/shared/theme/styles';

type Props = {
  onPress?: () => void;
  disabled?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  'aria-label'?: string;
  children?: ReactNode;
};

/** Shrinks and returns at a tap, then acts. */
export const RippleButtonAnim = ({
  onPress,
  disabled = false,
  containerStyle,
  children,
  ...label
}: Props) => {
  const [pulse] = useState(() => new Animated.Value(0));

  const press = () => {
    // Ends a pulse that still runs, whose action then comes at once.
    pulse.setValue(0);
    // The callback doesn't ask whether the pulse has finished, so a tap whose pulse is cut short
    // still gets its action.
    Animated.timing(pulse, { toValue: 2, duration: 50, useNativeDriver: false }).start(() =>
      onPress?.(),
    );
  };

  // Down on the way to 1, back up on the way to 2: 0.5 gives 0.925, and so does 1.5.
  const scale = pulse.interpolate({ inputRange: [0, 1, 2], outputRange: [1, 0.85, 1] });
  return (
    <Pressable
      role="button"
      {...label}
      disabled={disabled}
      hitSlop={commonStyles.hitSlop}
      onPress={press}
    >
      <Animated.View style={[containerStyle, { transform: [{ scale }] }]}>{children}</Animated.View>
    </Pressable>
  );
};
