import type { ReactElement } from 'react';

export type AlertButton = {
  text?: string;
  style?: 'default' | 'cancel' | 'destructive';
  onPress?: () => void;
};

export type AlertOptions = {
  /** Whether Back, Escape or a touch beside the dialog closes it. Not unless said. */
  cancelable?: boolean;
  /** Called when it is closed in one of those ways, never after a button. */
  onDismiss?: () => void;
};

export type ShowAlert = (
  title: string,
  message?: string,
  buttons?: AlertButton[],
  options?: AlertOptions,
) => void;

/** Stands once, beside the navigator, so that an alert outlives the screen that raised it. */
export type AlertHostComponent = () => ReactElement | null;
