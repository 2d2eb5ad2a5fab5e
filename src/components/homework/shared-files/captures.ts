/**
 * Recordings, films and drawings that wait for "Nộp bài", by `work`, which names pupil and homework. They
 * outlast the app: the system may end it while the pupil looks something up.
 */
import { recordError } from '@/platform/crash-reporting';
import { keyValueStore } from '@/platform/key-value-store';
import { dropFile, findFile } from '@/platform/uploads';
import { DEVICE_KEYS } from '@/shared/storage/deviceStorage';
import { TypeFileEnum } from './kinds';
import type { SharedUpload } from './useSubmission';

export type Capture = SharedUpload & {
  /** Where it lies in storage, once it has arrived. */
  urlFile?: string;
};

const KINDS = [TypeFileEnum.AUDIO, TypeFileEnum.VIDIO, TypeFileEnum.Draw];

const keyOf = (work: string, typeFile: number) => `${DEVICE_KEYS.unsentPhotos}${work}/${typeFile}`;

export const keepCapture = (work: string, typeFile: number, capture: Capture): void => {
  keyValueStore
    .setItem(keyOf(work, typeFile), JSON.stringify(capture))
    .catch(error => recordError(error, 'Captures'));
};

export const findCapture = async (work: string, typeFile: number): Promise<Capture | undefined> => {
  const text = await keyValueStore.getItem(keyOf(work, typeFile)).catch(() => null);
  if (!text) return undefined;
  const kept: Capture = JSON.parse(text);
  const address = await findFile(kept.address);
  return address ? { ...kept, address } : undefined;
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
  if (kept) dropFile(kept.address);
  await keyValueStore
    .removeItem(keyOf(work, typeFile))
    .catch(error => recordError(error, 'Captures'));
};

/** The homework is handed in, with whatever of it. */
export const dropCaptures = (work: string): void => {
  for (const typeFile of KINDS) void dropCapture(work, typeFile);
};
