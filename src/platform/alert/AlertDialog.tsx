import { type ComponentRef, useEffect, useId, useRef, useState } from 'react';
import { Modal, Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import type { RaisedAlert } from './raised-alerts';
import type { AlertButton } from './types';

type Props = { alert: RaisedAlert; onClose: (then?: () => void) => void };

const mainButtonOf = (buttons: AlertButton[]) =>
  buttons.findLast(button => button.style !== 'cancel') ?? buttons.at(-1);

export const AlertDialog = ({ alert, onClose }: Props) => {
  const { title, message, buttons, options } = alert;
  const id = useId();
  const mainButton = useRef<ComponentRef<typeof View>>(null);
  // The modal below lets go of the focus only once this one has been shown.
  const [shown, setShown] = useState(false);
  useEffect(() => {
    if (shown) mainButton.current?.focus();
  }, [shown]);

  const main = mainButtonOf(buttons);
  const dismiss = () => {
    if (options.cancelable) onClose(options.onDismiss);
  };

  return (
    <Modal transparent visible onShow={() => setShown(true)} onRequestClose={dismiss}>
      <View style={styles.screen}>
        <Pressable aria-hidden focusable={false} onPress={dismiss} style={styles.shade} />
        <View
          role="alertdialog"
          aria-modal
          aria-labelledby={`${id}title ${id}message`}
          style={styles.card}
        >
          <ScrollView style={styles.texts}>
            <Text nativeID={`${id}title`} style={styles.title}>
              {title}
            </Text>
            {message ? (
              <Text nativeID={`${id}message`} style={styles.message}>
                {message}
              </Text>
            ) : null}
          </ScrollView>
          <View style={buttons.length > 2 ? styles.column : styles.row}>
            {buttons.map((button, index) => (
              <Pressable
                // biome-ignore lint/suspicious/noArrayIndexKey: the buttons of an alert never change
                key={index}
                ref={button === main ? mainButton : undefined}
                role="button"
                onPress={() => onClose(button.onPress)}
                style={({ pressed }) => [
                  styles.button,
                  buttons.length <= 2 && styles.share,
                  button === main && styles.mainButton,
                  button.style === 'destructive' && styles.destructive,
                  pressed && styles.pressed,
                ]}
              >
                <Text
                  style={[
                    styles.label,
                    (button === main || button.style === 'destructive') && styles.lightLabel,
                  ]}
                >
                  {button.text ?? 'OK'}
                </Text>
              </Pressable>
            ))}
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
    maxHeight: '90%',
    padding: 20,
    gap: 20,
    borderRadius: 16,
    backgroundColor: '#fff',
    boxShadow: '0 12px 32px rgba(16, 24, 48, 0.25)',
  },
  texts: { flexGrow: 0, flexShrink: 1 },
  title: { fontSize: 18, lineHeight: 26, fontWeight: '700', textAlign: 'center', color: '#1b2440' },
  message: { marginTop: 8, fontSize: 16, lineHeight: 24, textAlign: 'center', color: '#4a5270' },
  row: { flexDirection: 'row', gap: 12 },
  column: { gap: 10 },
  button: {
    minHeight: 44,
    paddingHorizontal: 12,
    paddingVertical: 10,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 22,
    backgroundColor: '#eaeef8',
  },
  share: { flex: 1 },
  mainButton: { backgroundColor: '#2B4182' },
  destructive: { backgroundColor: '#c6313b' },
  pressed: { opacity: 0.75 },
  label: { fontSize: 16, lineHeight: 22, fontWeight: '600', textAlign: 'center', color: '#2B4182' },
  lightLabel: { color: '#fff' },
});
