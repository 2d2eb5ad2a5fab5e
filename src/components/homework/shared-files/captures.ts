/**
 * Recordings, films and drawings that wait for "Nộp bài", and the words to them, by `work`, which names
 * pupil and homework. They outlast the app: the system may end it while the pupil looks something up.
 */
import { recordError } from '@/platform/crash-reporting';
import { keyValueStore } from '@/platform/key-value-store';
import { dropFile, findFile } from '@/platform/uploads';
import { DEVICE_KEYS } from '@/shared/storage/deviceStorage';
import { createUnfinished } from '@/shared/unfinished';
import { TypeFileEnum } from './kinds';
import type { SharedUpload } from './types';

export type Capture = SharedUpload & {
  /** Where it lies in storage, once it has arrived. */
  urlFile?: string;
};

const KINDS = [TypeFileEnum.AUDIO, TypeFileEnum.VIDIO, TypeFileEnum.Draw];

const keyOf = (work: string, typeFile: number) => `${DEVICE_KEYS.unsentPhotos}${work}/${typeFile}`;

/** What ran when its editor was left is still being closed: whoever opens the next one waits for it. */
export const closing = createUnfinished();

/** By address. The same record each time: a film that is still on its way isn't sent twice. */
const unsent = new Map<string, Capture>();

export const keepCapture = (work: string, typeFile: number, capture: Capture): void => {
  if (capture.urlFile) unsent.delete(capture.address);
  else unsent.set(capture.address, capture);
  keyValueStore
    .setItem(keyOf(work, typeFile), JSON.stringify(capture))
    .catch(error => recordError(error, 'Captures'));
};

export const findCapture = async (work: string, typeFile: number): Promise<Capture | undefined> => {
  const text = await keyValueStore.getItem(keyOf(work, typeFile)).catch(() => null);
  if (!text) return undefined;
  const kept: Capture = JSON.parse(text);
  const address = await findFile(kept.address);
  return address ? (unsent.get(address) ?? { ...kept, address }) : undefined;
};

/** It has arrived in storage, maybe after its editor was left. */
export const noteArrival = async (
  work: string,
  typeFile: number,
  { address }: Capture,
  urlFile: string,
): Promise<void> => {
  const kept = await findCapture(work, typeFile);
  if (kept?.address === address) keepCapture(work, typeFile, { ...kept, urlFile });
};

export const dropCapture = async (work: string, typeFile: number): Promise<void> => {
  const kept = await findCapture(work, typeFile);
  if (kept) {
    unsent.delete(kept.address);
    dropFile(kept.address);
  }
  await keyValueStore
    .removeItem(keyOf(work, typeFile))
    .catch(error => recordError(error, 'Captures'));
};

const wordsOf = (work: string) => keyOf(work, 0);

export const keepWords = (work: string, words: string): void => {
  keyValueStore.setItem(wordsOf(work), words).catch(error => recordError(error, 'Captures'));
};

export const findWords = (work: string): Promise<string | null> =>
  keyValueStore.getItem(wordsOf(work)).catch(() => null);

/** What was made, though not as one of these kinds. */
export const findOthers = async (work: string, kinds: number[]): Promise<number[]> => {
  const others = KINDS.filter(kind => !kinds.includes(kind));
  const found = await Promise.all(others.map(kind => findCapture(work, kind)));
  return others.filter((_, place) => found[place]);
};

/** The homework is handed in, with whatever of it. */
export const dropCaptures = (work: string): void => {
  keyValueStore.removeItem(wordsOf(work)).catch(error => recordError(error, 'Captures'));
  for (const typeFile of KINDS) void dropCapture(work, typeFile);
};
