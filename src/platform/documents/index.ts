import { File, Paths } from 'expo-file-system';
import type { KeepFile } from './types';

export { type PickedDocument, pickDocuments } from './pick';

const kindOf = (name: string) => name.replace(/\d+/g, '');

export const keepFile: KeepFile = async (address, name) => {
  // No user can reach them here, to throw old ones away.
  for (const old of Paths.document.list()) if (kindOf(old.name) === kindOf(name)) old.delete();
  const kept = new File(Paths.document, name);
  await new File(address).copy(kept);
  return kept.uri;
};
