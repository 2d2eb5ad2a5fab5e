import type { DimensionValue, StyleProp, TextStyle, ViewStyle } from 'react-native';
import { Text } from 'react-native';
import { themeStyle } from '@/shared/theme/styles';
import { RippleTouchable, type RippleTouchableProps } from './RippleTouchable';

const looks = {
  primary: themeStyle.btnPrimary,
  'primary-lg': themeStyle.btnPrimary_lg,
  success: themeStyle.btnSuccess,
  'success-lg': themeStyle.btnSuccess_lg,
  info: themeStyle.btnInfo,
  'info-lg': themeStyle.btnInfo_lg,
  warning: themeStyle.btnWarning,
  'warning-lg': themeStyle.btnWarning_lg,
  danger: themeStyle.btnDanger,
  'danger-lg': themeStyle.btnDanger_lg,
  rgb: themeStyle.btnRgb,
  'rgb-lg': themeStyle.btnRgb_lg,
  default: themeStyle.btnDefault,
};

export type VariantButtonProps = Pick<RippleTouchableProps, 'onPress' | 'radius' | 'disabled'> & {
  title: string;
  /** The look. Without one the button is white and its label too: give `style` a colour. */
  btn?: keyof typeof looks;
  width?: DimensionValue;
  color?: string;
  circle?: boolean | number;
  center?: boolean;
  vertical?: number;
  style?: StyleProp<ViewStyle>;
  styleTitle?: StyleProp<TextStyle>;
};

export const VariantButton = ({
  title,
  btn,
  width,
  color = 'white',
  circle,
  center,
  vertical = 0,
  style,
  styleTitle,
  ...touchable
}: VariantButtonProps) => (
  <RippleTouchable
    {...touchable}
    color={color}
    size={typeof width === 'number' || typeof width === 'string' ? width : 500}
    style={[
      btn ? looks[btn] : themeStyle.btnDefault,
      { width },
      circle ? { borderRadius: 20 } : null,
      center ? { alignSelf: 'center' } : null,
      { marginVertical: vertical },
      style,
    ]}
  >
    <Text
      style={[btn === 'default' ? themeStyle.textButtonDefault : themeStyle.textButton, styleTitle]}
    >
      {title}
    </Text>
  </RippleTouchable>
);
