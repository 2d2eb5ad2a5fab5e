import { StyleSheet, View } from 'react-native';
import { COLORS } from '@/shared/theme/colors';
import { RFFonsize } from '@/shared/theme/sizing';
import { shadowStyle } from '@/shared/theme/styles';
import { textStyle } from '@/shared/theme/text';
import { BusyDots } from './BusyDots';
import { VariantButton, type VariantButtonProps } from './VariantButton';

type Props = Pick<VariantButtonProps, 'title' | 'onPress' | 'width' | 'style'> & {
  /** Dots take the button's place, so that nobody taps twice. */
  loading?: boolean;
};

export const LoadingButton = ({ loading = false, style, ...button }: Props) =>
  loading ? (
    <View style={styles.dots}>
      <BusyDots />
    </View>
  ) : (
    <VariantButton
      {...button}
      center
      circle={40}
      style={[shadowStyle.shadowBtn, styles.button, style]}
      styleTitle={styles.title}
    />
  );

const styles = StyleSheet.create({
  dots: { height: 20, marginTop: 8, justifyContent: 'center' },
  button: {
    height: 40,
    borderWidth: 0,
    borderRadius: 5,
    backgroundColor: COLORS.AMBER,
    zIndex: 10,
  },
  title: textStyle('bold', RFFonsize(16)),
});
