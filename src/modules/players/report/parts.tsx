import type { ReactNode } from 'react';
import { ActivityIndicator, StyleSheet, TextInput, type TextInputProps, View } from 'react-native';
import { COLORS } from '@/shared/theme/colors';
import { textStyle } from '@/shared/theme/text';

export const DescriptionField = (props: TextInputProps) => (
  <TextInput
    multiline
    numberOfLines={4}
    placeholder="Nội dung lỗi bạn gặp phải"
    placeholderTextColor={COLORS.TEXT_HINT}
    {...props}
    style={[styles.field, props.style]}
  />
);

/**
 * Covers the whole form while it is sent. Not a modal of its own: an iPhone drops the alert that
 * follows if a modal is just going.
 */
export const Busy = ({ children, isBusy }: { children: ReactNode; isBusy: boolean }) => (
  <View style={styles.all}>
    {children}
    {isBusy && (
      <View role="progressbar" style={styles.veil}>
        <View style={styles.box}>
          <ActivityIndicator size="large" color={COLORS.DARK_BLUE} />
        </View>
      </View>
    )}
  </View>
);

const styles = StyleSheet.create({
  field: {
    minHeight: 110,
    padding: 12,
    textAlignVertical: 'top',
    ...textStyle('regular', 16, COLORS.TEXT),
  },
  all: { flex: 1 },
  veil: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.6)',
  },
  box: { padding: 28, borderRadius: 12, backgroundColor: COLORS.WHITE },
});
