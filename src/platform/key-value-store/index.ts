// One record can hold a whole test with its pictures. Android's usual key-value storage can't
// read a row over 2 MB back; this one has no such limit.
import Storage from 'expo-sqlite/kv-store';
import type { KeyValueStore } from './types';

export const keyValueStore: KeyValueStore = {
  getItem: key => Storage.getItem(key),
  setItem: (key, value) => Storage.setItem(key, value),
  removeItem: key => Storage.removeItem(key),
};
