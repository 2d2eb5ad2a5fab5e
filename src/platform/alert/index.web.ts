// The browser build's own Alert does nothing, so we draw the dialogs ourselves.
import { AlertHost as Host } from './AlertHost';
import { raiseAlert } from './raised-alerts';
import type { AlertHostComponent, ShowAlert } from './types';

export type { AlertButton, AlertOptions } from './types';

export const showAlert: ShowAlert = raiseAlert;
export const AlertHost: AlertHostComponent = Host;
