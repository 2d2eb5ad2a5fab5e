import type { AlertButton, AlertOptions, ShowAlert } from './types';

export type RaisedAlert = {
  id: number;
  title: string;
  message?: string;
  buttons: AlertButton[];
  options: AlertOptions;
};

let raised: readonly RaisedAlert[] = [];
let lastId = 0;
const watchers = new Set<() => void>();

const replace = (next: readonly RaisedAlert[]) => {
  raised = next;
  for (const watcher of watchers) watcher();
};

export const raisedAlerts = () => raised;

export const watchAlerts = (watcher: () => void) => {
  watchers.add(watcher);
  return () => {
    watchers.delete(watcher);
  };
};

export const raiseAlert: ShowAlert = (title, message, buttons, options = {}) => {
  lastId += 1;
  const shown = buttons?.length ? buttons : [{ text: 'OK' }];
  replace([...raised, { id: lastId, title, message, buttons: shown, options }]);
};

/** Closes first, so that an alert raised by `then` stands on its own. A second touch does nothing. */
export const closeAlert = (id: number, then?: () => void) => {
  const rest = raised.filter(alert => alert.id !== id);
  if (rest.length === raised.length) return;
  replace(rest);
  then?.();
};
