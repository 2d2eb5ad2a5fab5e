import type { ReactNode } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { isBrowser } from '@/platform/device-info';

// Browsers leave a field by themselves when something else is touched.
const onlyOnPhones = () => !isBrowser;

/** A touch beside the fields hides the keyboard. */
export const DismissKeyboardView = ({ children }: { children: ReactNode }) => (
  <View
    onStartShouldSetResponder={onlyOnPhones}
    onResponderRelease={() => Keyboard.dismiss()}
    style={styles.whole}
  >
    {children}
  </View>
);

const styles = StyleSheet.create({ whole: { flex: 1 } });
