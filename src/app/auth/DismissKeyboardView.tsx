import type { ReactNode } from 'react';
import { Keyboard, Pressable, StyleSheet } from 'react-native';

/** A touch beside the fields hides the keyboard. */
export const DismissKeyboardView = ({ children }: { children: ReactNode }) => (
  <Pressable
    accessible={false}
    focusable={false}
    onPress={() => Keyboard.dismiss()}
    style={styles.whole}
  >
    {children}
  </Pressable>
);

const styles = StyleSheet.create({ whole: { flex: 1 } });
