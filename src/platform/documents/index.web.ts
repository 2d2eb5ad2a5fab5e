import { pickerWith } from './pick';
import type { KeepFile } from './types';

export type { PickedDocument } from './pick';

export const pickDocuments = pickerWith();

/** A browser keeps files among its downloads, and tells nobody where. */
export const keepFile: KeepFile = async (address, name) => {
  const link = document.createElement('a');
  link.href = address;
  link.download = name;
  link.click();
  return name;
};
