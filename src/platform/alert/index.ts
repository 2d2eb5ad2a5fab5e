import { Alert, Platform } from 'react-native';
import { onAppStateChange } from '../app-state';
import type { AlertHostComponent, ShowAlert } from './types';

export type { AlertButton, AlertOptions } from './types';

type Raised = Parameters<ShowAlert>;

/** Android shows one at a time: those below the last come back after it. */
const open = new Set<Raised>();
let shown = {};

const lastOpen = () => [...open].at(-1);

const show = (alert: Raised): void => {
  const [title, message, buttons = [{ text: 'OK' }], options] = alert;
  const copy = {};
  shown = copy;
  const close = (then?: () => void) => {
    if (!open.delete(alert)) return;
    then?.();
    const below = lastOpen();
    // None, if `then` has raised another.
    if (below && shown === copy) show(below);
  };
  Alert.alert(
    title,
    message,
    buttons.map(button => ({ ...button, onPress: () => close(button.onPress) })),
    {
      ...options,
      // Told also of one that had to make room, or that went with the app's window.
      onDismiss: () => {
        if (shown === copy && options?.cancelable) close(options.onDismiss);
      },
    },
  );
};

if (Platform.OS === 'android') {
  // One raised while the app was away never shows, and one that was open may have lost its actions.
  onAppStateChange(state => {
    const last = lastOpen();
    if (state === 'active' && last) show(last);
  });
}

export const showAlert: ShowAlert = (...alert) => {
  if (Platform.OS !== 'android') return Alert.alert(...alert);
  open.add(alert);
  show(alert);
};

export const AlertHost: AlertHostComponent = () => null;
