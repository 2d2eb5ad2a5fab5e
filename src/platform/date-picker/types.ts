import type { ReactElement } from 'react';

export type DatePickerProps = {
  /** "YYYY-MM-DD". Anything else opens the picker on today. */
  day?: string;
  title: string;
  confirmText: string;
  cancelText: string;
  /** Told the chosen day in the same form. */
  onConfirm: (day: string) => void;
  onCancel: () => void;
};

/** Open as long as it is drawn. */
export type DatePickerComponent = (props: DatePickerProps) => ReactElement;
