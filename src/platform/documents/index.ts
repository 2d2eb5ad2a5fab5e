import { File, Paths } from 'expo-file-system';
import { Platform } from 'react-native';
import { pickerWith } from './pick';
import type { KeepFile } from './types';

export type { PickedDocument } from './pick';

let copies = 0;

/** Android's picker would fetch a cloud's papers on the thread that draws. */
const copyPicked = async (address: string, name: string) => {
  copies += 1;
  const [ending = ''] = /\.\w+$/.exec(name) ?? [];
  const copy = new File(Paths.cache, `${Date.now()}-${copies}${ending}`);
  await new File(address).copy(copy);
  return copy.uri;
};

export const pickDocuments = pickerWith(Platform.OS === 'android' ? copyPicked : undefined);

const kindOf = (name: string) => name.replace(/\d+/g, '');

export const keepFile: KeepFile = async (address, name) => {
  // No user can reach them here, to throw old ones away.
  for (const old of Paths.document.list()) if (kindOf(old.name) === kindOf(name)) old.delete();
  const kept = new File(Paths.document, name);
  await new File(address).copy(kept);
  return kept.uri;
};
