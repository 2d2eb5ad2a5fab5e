import type { ReactNode } from 'react';
import { ActivityIndicator, type DimensionValue, StyleSheet, Text, View } from 'react-native';
import { COLORS } from '@/shared/theme/colors';
import { textStyle } from '@/shared/theme/text';
import { OutlineButton } from './OutlineButton';

export const DialogText = ({ text }: { text: string }) => <Text style={styles.text}>{text}</Text>;

export const DialogButtons = ({ children }: { children: ReactNode }) => (
  <View style={styles.buttons}>{children}</View>
);

type Props = {
  title: string;
  onPress: () => void;
  /** Without it the button is only an outline. */
  backgroundColor?: string;
  isBusy?: boolean;
  width?: DimensionValue;
};

export const DialogButton = ({
  title,
  onPress,
  backgroundColor,
  isBusy = false,
  width = 104,
}: Props) => (
  <View>
    <OutlineButton
      title={isBusy ? '' : title}
      onPress={onPress}
      loading={isBusy}
      color={backgroundColor ? COLORS.WHITE : COLORS.TEXT_SOFT}
      backgroundColor={backgroundColor}
      borderWidth={backgroundColor ? 0 : 1}
      borderRadius={8}
      width={width}
      height={42}
    />
    {isBusy && <ActivityIndicator aria-label={title} color={COLORS.WHITE} style={styles.spinner} />}
  </View>
);

const styles = StyleSheet.create({
  text: { ...textStyle('regular', 16, COLORS.TEXT_SOFT), lineHeight: 23 },
  buttons: { flexDirection: 'row', justifyContent: 'flex-end', gap: 12 },
  spinner: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
});
