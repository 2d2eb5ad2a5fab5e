import { watched } from '../watched';
import type { AlertButton, AlertOptions, ShowAlert } from './types';

export type RaisedAlert = {
  id: number;
  title: string;
  message?: string;
  buttons: AlertButton[];
  options: AlertOptions;
};

export const raisedAlerts = watched<readonly RaisedAlert[]>([]);
let lastId = 0;

export const raiseAlert: ShowAlert = (title, message, buttons, options = {}) => {
  lastId += 1;
  const shown = buttons?.length ? buttons : [{ text: 'OK' }];
  raisedAlerts.set([
    ...raisedAlerts.get(),
    { id: lastId, title, message, buttons: shown, options },
  ]);
};

/** Closes first, so that an alert raised by `then` stands on its own. A second touch does nothing. */
export const closeAlert = (id: number, then?: () => void) => {
  const raised = raisedAlerts.get();
  const rest = raised.filter(alert => alert.id !== id);
  if (rest.length === raised.length) return;
  raisedAlerts.set(rest);
  then?.();
};
