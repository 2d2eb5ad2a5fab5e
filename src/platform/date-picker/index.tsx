import DateTimePicker from '@react-native-community/datetimepicker';
import { useState } from 'react';
import { Platform } from 'react-native';
import { Dialog } from './Dialog';
import { dateOf, dayOf } from './day';
import type { DatePickerComponent } from './types';

export const DatePicker: DatePickerComponent = ({ day, onConfirm, ...texts }) => {
  const [date, setDate] = useState(() => dateOf(day));
  if (Platform.OS === 'android') {
    return (
      <DateTimePicker
        value={date}
        title={texts.title}
        positiveButton={{ label: texts.confirmText }}
        negativeButton={{ label: texts.cancelText }}
        onValueChange={(_, chosen) => onConfirm(dayOf(chosen))}
        onDismiss={texts.onCancel}
      />
    );
  }
  return (
    <Dialog {...texts} onConfirm={() => onConfirm(dayOf(date))}>
      <DateTimePicker
        value={date}
        display="spinner"
        locale="vi-VN"
        themeVariant="light"
        onValueChange={(_, turnedTo) => setDate(turnedTo)}
      />
    </Dialog>
  );
};
