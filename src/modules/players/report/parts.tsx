import type { ReactNode } from 'react';
import { ActivityIndicator, StyleSheet, TextInput, type TextInputProps, View } from 'react-native';

export const DescriptionField = (props: TextInputProps) => (
  <TextInput
    multiline
    numberOfLines={4}
    placeholder="Nội dung lỗi bạn gặp phải"
    placeholderTextColor="#8A8A8A"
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
          <ActivityIndicator size="large" color="#2B4182" />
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
    fontFamily: 'Nunito-Regular',
    fontSize: 16,
    color: '#383838',
  },
  all: { flex: 1 },
  veil: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.6)',
  },
  box: { padding: 28, borderRadius: 12, backgroundColor: '#fff' },
});
