import {
  ActivityIndicator,
  Pressable,
  type PressableProps,
  type StyleProp,
  StyleSheet,
  Text,
  View,
  type ViewStyle,
} from 'react-native';
import { isIpad, WINDOW } from '@/shared/constants/const';
import { COLORS } from '@/shared/theme/colors';
import { isIphoneXAbove, RFFonsize } from '@/shared/theme/sizing';
import { textStyle } from '@/shared/theme/text';

type Props = {
  title?: string;
  onPress?: PressableProps['onPress'];
  /** Shows a spinner in place of the title; taps do nothing meanwhile. */
  isLoading?: boolean;
  disabled?: boolean;
  color?: string;
  fontFamily?: string;
  containerStyle?: StyleProp<ViewStyle>;
};

/** The green button that ends a dialog or leads on from a result. */
export const ButtonSquare = ({
  title,
  onPress,
  isLoading = false,
  disabled = false,
  color = COLORS.WHITE,
  fontFamily,
  containerStyle,
}: Props) => (
  <Pressable
    role="button"
    aria-label={title}
    aria-busy={isLoading}
    hitSlop={4}
    disabled={disabled || isLoading}
    onPress={onPress}
  >
    <View style={[styles.box, containerStyle]}>
      {isLoading ? (
        <ActivityIndicator size={20} color={COLORS.WHITE} />
      ) : (
        <Text style={[styles.title, { color }, fontFamily && { fontFamily }]}>{title}</Text>
      )}
    </View>
  </Pressable>
);

const styles = StyleSheet.create({
  box: {
    width: isIpad() ? WINDOW.width / 5 : WINDOW.width / 2.7,
    height: 40,
    marginBottom: isIphoneXAbove() ? 25 : 10,
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 5,
    backgroundColor: COLORS.GREEN,
    shadowColor: COLORS.BLACK,
    shadowOffset: { width: 0, height: 2.5 },
    shadowOpacity: 0.25,
    shadowRadius: 2,
    elevation: 5,
  },
  title: { ...textStyle('bold', RFFonsize(14)), textAlign: 'center' },
});
