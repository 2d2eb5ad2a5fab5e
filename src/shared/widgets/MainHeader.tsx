import { Keyboard, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { COLORS } from '@/shared/theme/colors';
import { mainStyle } from '@/shared/theme/styles';
import { BackButton } from './BackButton';
import { HeaderTitle } from './HeaderTitle';

export type WithGoBack = { goBack: () => void };

type Props = {
  title?: string;
  titleColor?: string;
  bgColor?: string;
  styleTitle?: StyleProp<ViewStyle>;
  back?: boolean;
  /** The back button calls `onPressItem` and leaves the screen to it. */
  callBack?: boolean;
  onPressItem?: () => void;
  /** The back button only puts the keyboard away. */
  isShowKeybroad?: boolean;
  navigation?: WithGoBack;
};

/** The plain title bar. Draws no safe area. */
export const MainHeader = ({
  title = '',
  titleColor = COLORS.WHITE,
  bgColor = COLORS.DARK_BLUE,
  styleTitle,
  back,
  callBack,
  onPressItem,
  isShowKeybroad,
  navigation,
}: Props) => {
  const goBack = () => {
    if (isShowKeybroad) Keyboard.dismiss();
    else if (callBack) onPressItem?.();
    else navigation?.goBack();
  };

  return (
    <View style={[mainStyle.headerContainer, { backgroundColor: bgColor }]}>
      <View style={[mainStyle.iconContainer, styles.left]}>
        {back && <BackButton onPress={goBack} />}
      </View>
      <View style={[mainStyle.headerTitle, styleTitle]}>
        <HeaderTitle color={titleColor}>{title}</HeaderTitle>
      </View>
      <View style={mainStyle.iconContainer} />
    </View>
  );
};

const styles = StyleSheet.create({
  // As wide as the right slot and its margin, with the button at the edge like in the other bars.
  left: { width: 50, marginLeft: 0, alignItems: 'flex-start' },
});
