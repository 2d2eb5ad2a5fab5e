/*
 * Puts an error's text into an alert, with a fixed word where there is none.
 */
import { showAlert } from '@/platform/alert';

const textOf = (error: unknown): string => {
  if (typeof error === 'string') return error;
  return error instanceof Error ? error.message : '';
};

export const showAlertError = (error: unknown): void =>
  showAlert('Woops', textOf(error) || 'Unkown', [{ text: 'OK' }]);
