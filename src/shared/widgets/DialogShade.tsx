import type { ReactNode } from 'react';
import { KeyboardAvoidingView, Modal, StyleSheet } from 'react-native';

type Props = {
  visible: boolean;
  /** Android's back key. */
  onClose: () => void;
  /** See `useAfterModal`. */
  onDismiss?: () => void;
  /** How much of the screen behind still shows. */
  color?: string;
  padding?: number;
  /** The card; whatever closes at a tap beside it lies under it. */
  children: ReactNode;
};

/** Darkens the screen under a dialog, which stands in the middle of what the keyboard leaves free. */
export const DialogShade = ({
  visible,
  onClose,
  onDismiss,
  color = 'rgba(0, 0, 0, 0.5)',
  padding = 20,
  children,
}: Props) => (
  <Modal
    transparent
    statusBarTranslucent
    visible={visible}
    animationType="fade"
    onRequestClose={onClose}
    onDismiss={onDismiss}
  >
    <KeyboardAvoidingView
      // Android makes no room either: all its windows lie behind the system's bars.
      behavior="padding"
      style={[styles.shade, { padding, backgroundColor: color }]}
    >
      {children}
    </KeyboardAvoidingView>
  </Modal>
);

const styles = StyleSheet.create({
  shade: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
