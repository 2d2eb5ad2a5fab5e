import { createElement, useState } from 'react';
import { Dialog } from './Dialog';
import { dateOf, dayOf } from './day';
import type { DatePickerComponent } from './types';

export const DatePicker: DatePickerComponent = ({ day, onConfirm, ...texts }) => {
  const [chosen, setChosen] = useState(() => dayOf(dateOf(day)));
  return (
    // An emptied field leaves the day as it was.
    <Dialog {...texts} onConfirm={() => (chosen ? onConfirm(chosen) : texts.onCancel())}>
      {createElement('input', {
        type: 'date',
        'aria-label': texts.title,
        value: chosen,
        onChange: (event: { target: HTMLInputElement }) => setChosen(event.target.value),
        style: {
          font: 'inherit',
          fontSize: 18,
          padding: 12,
          border: '1px solid #c4c4c4',
          borderRadius: 10,
        },
      })}
    </Dialog>
  );
};
