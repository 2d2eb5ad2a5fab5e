// One record can hold a whole test with its pictures. Android's usual key-value storage can't
// read a row over 2 MB back; this one has no such limit.
import Storage from 'expo-sqlite/kv-store';
import type { KeyValueStore } from './types';

let last: Promise<unknown> = Promise.resolve();

/** The device works on several at once: an old record could be stored after the newer one. */
const inTurn = <Result>(work: () => Promise<Result>): Promise<Result> => {
  const result = last.then(work);
  last = result.catch(() => undefined);
  return result;
};

export const keyValueStore: KeyValueStore = {
  getItem: key => inTurn(() => Storage.getItem(key)),
  setItem: (key, value) => inTurn(() => Storage.setItem(key, value)),
  removeItem: key => inTurn(() => Storage.removeItem(key)),
  keys: () => inTurn(() => Storage.getAllKeys()),
};
