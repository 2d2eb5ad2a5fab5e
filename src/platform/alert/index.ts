import { Alert } from 'react-native';
import type { AlertHostComponent, ShowAlert } from './types';

export type { AlertButton, AlertOptions } from './types';

export const showAlert = ((title, message, buttons, options) =>
  Alert.alert(title, message, buttons, options)) satisfies ShowAlert;

export const AlertHost = (() => null) satisfies AlertHostComponent;
