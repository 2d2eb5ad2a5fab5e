import type { ReactNode } from 'react';
import { Modal, Pressable, StyleSheet, Text, View } from 'react-native';
import type { DatePickerProps } from './types';

type Props = Pick<DatePickerProps, 'title' | 'confirmText' | 'cancelText' | 'onCancel'> & {
  onConfirm: () => void;
  children: ReactNode;
};

/** A day, a title and two buttons, where the system brings no dialog of its own. */
export const Dialog = (props: Props) => {
  const { title, confirmText, cancelText, onConfirm, onCancel, children } = props;
  return (
    <Modal transparent animationType="fade" onRequestClose={onCancel}>
      <View style={styles.screen}>
        <Pressable aria-hidden focusable={false} onPress={onCancel} style={styles.shade} />
        <View role="dialog" aria-modal aria-label={title} style={styles.card}>
          <Text style={styles.title}>{title}</Text>
          {children}
          <View style={styles.row}>
            <Pressable role="button" onPress={onCancel} style={styles.button}>
              <Text style={styles.label}>{cancelText}</Text>
            </Pressable>
            <Pressable role="button" onPress={onConfirm} style={[styles.button, styles.main]}>
              <Text style={[styles.label, styles.light]}>{confirmText}</Text>
            </Pressable>
          </View>
        </View>
      </View>
    </Modal>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 24 },
  shade: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(16, 24, 48, 0.5)' },
  card: {
    width: '100%',
    maxWidth: 400,
    padding: 20,
    gap: 20,
    borderRadius: 16,
    backgroundColor: '#fff',
  },
  title: { fontSize: 18, lineHeight: 26, fontWeight: '700', textAlign: 'center', color: '#1b2440' },
  row: { flexDirection: 'row', gap: 12 },
  button: {
    flex: 1,
    minHeight: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 22,
    backgroundColor: '#eaeef8',
  },
  main: { backgroundColor: '#2B4182' },
  label: { fontSize: 16, lineHeight: 22, fontWeight: '600', color: '#2B4182' },
  light: { color: '#fff' },
});
