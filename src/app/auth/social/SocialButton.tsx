/*
 * Draws one provider's sign-in button: the icon on the left and the title in the middle.
 */
import {
  Image,
  type ImageSourcePropType,
  type StyleProp,
  StyleSheet,
  Text,
  View,
  type ViewStyle,
} from 'react-native';
import { isIpad } from '@/shared/constants/const';
import { COLORS } from '@/shared/theme/colors';
import { RFFonsize } from '@/shared/theme/sizing';
import { shadowStyle } from '@/shared/theme/styles';
import { textStyle } from '@/shared/theme/text';
import { RippleTouchable } from '@/shared/widgets/RippleTouchable';

type Props = {
  /**
   * Also completes the Vietnamese label that screen readers speak, so it should be the provider's
   * bare name.
   */
  title: string;
  icon: ImageSourcePropType;
  onPress: () => void;
  /**
   * Comes last in the list, so it can override the button's own look.
   */
  style?: StyleProp<ViewStyle>;
};

/** The providers ask for their sign in its own colours, on plain white, with room around it. */
export const SocialButton = ({ title, icon, onPress, style }: Props) => (
  <RippleTouchable
    aria-label={`Đăng nhập bằng ${title}`}
    onPress={onPress}
    style={[styles.button, shadowStyle.shadowBtn, style]}
  >
    <Image source={icon} style={styles.icon} />
    <Text numberOfLines={1} style={styles.title}>
      {title}
    </Text>
    <View style={styles.balance} />
  </RippleTouchable>
);

/**
 * `balance` is as wide as the icon, which keeps the title centred in the button. Buttons in a row
 * share its width equally through `flex: 1`; a title that does not fit shrinks and is cut to one
 * line.
 */
const styles = StyleSheet.create({
  button: {
    flex: 1,
    height: 45,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 12,
    borderRadius: 5,
    backgroundColor: COLORS.WHITE,
  },
  icon: { width: 20, height: 20 },
  title: { flexShrink: 1, ...textStyle('bold', RFFonsize(isIpad() ? 14 : 11), COLORS.DARK_BLUE) },
  balance: { width: 20 },
});
