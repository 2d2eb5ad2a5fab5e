import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { platformName } from '@/platform/device-info';
import { openAddress } from '@/platform/open-outside';
import { urlRegisterSchoolOnline } from '@/shared/constants/const';
import { COLORS } from '@/shared/theme/colors';
import { RFFonsize } from '@/shared/theme/sizing';
import { textStyle } from '@/shared/theme/text';
import { RippleTouchable } from '@/shared/widgets/RippleTouchable';

type Props = {
  title: string;
  /** Tells what a class costs. */
  hasFee?: boolean;
  /** Of the fee and the button. */
  style?: StyleProp<ViewStyle>;
  color?: string;
};

/** The way to the web form. An app for iPhones may not sell classes elsewhere. */
export const Registration = ({ title, hasFee, style, color = COLORS.DARK_BLUE }: Props) =>
  platformName === 'android' && (
    <>
      {hasFee && (
        <View style={[styles.pill, styles.fee, style]}>
          <Text numberOfLines={1} style={styles.price}>
            250.000 - 350.000<Text style={styles.currency}>đ</Text>
          </Text>
        </View>
      )}
      <RippleTouchable
        hitSlop={8}
        onPress={() => void openAddress(urlRegisterSchoolOnline).catch(() => undefined)}
        style={[styles.pill, style, { backgroundColor: color }]}
      >
        <Text style={styles.label}>{title}</Text>
      </RippleTouchable>
    </>
  );

const styles = StyleSheet.create({
  pill: {
    alignItems: 'center',
    paddingHorizontal: 16,
    paddingVertical: 5,
    borderRadius: 20,
    overflow: 'hidden',
  },
  fee: { marginBottom: 8, paddingHorizontal: 4, borderWidth: 1, borderColor: COLORS.DARK_BLUE },
  price: textStyle('bold', RFFonsize(11), COLORS.FLAME),
  currency: { textDecorationLine: 'underline' },
  label: textStyle('bold', RFFonsize(13), COLORS.WHITE),
});
