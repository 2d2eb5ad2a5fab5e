import { putFile } from '@/platform/uploads';
import { patienceFor } from '@/platform/uploads/patience';
import { putBytes } from '../http/storage';
import { noteRequest } from '../http/underWay';
import type { PresignedUpload } from '../school-online/types';

/** One capture or picked file. The same record is the same file, however often it is sent. */
export type FileToSend = {
  /** Of the bytes, such as "image/jpeg"; the storage may have signed the address for it. */
  type: string;
} & (
  | {
      /** Reads the bytes; files on phones come by `getBlob`. */
      read: () => Promise<Blob>;
    }
  | {
      /** On this device. The file is never read into memory: films are too large. */
      address: string;
    }
);

export interface Road {
  /** Asks for an upload address, anew for each try: they run out. */
  ask: () => Promise<Partial<PresignedUpload> | null | undefined | ''>;
  /** Beside the type. */
  headers?: Record<string, string>;
  /** Milliseconds between the address and the upload: some storage isn't ready at once. */
  wait?: number;
  /** Milliseconds for the upload, beside what the size takes on a slow line. */
  timeout?: number;
}

type Put = (address: string, type: string) => Promise<number>;

const open = async (file: FileToSend, { headers, timeout = 120_000 }: Road): Promise<Put> => {
  if ('address' in file) {
    return (to, type) =>
      putFile({ file: file.address, to, headers: { 'Content-Type': type, ...headers }, timeout });
  }
  const bytes = await file.read();
  // The system may have thrown the file away, and the storage would take nothing for a photo.
  if (bytes.size === 0) throw new Error('The file is empty');
  const options = { headers, timeout: patienceFor(bytes.size, timeout) };
  return async (to, type) => (await putBytes(to, bytes, type, options)).status;
};

const send = async (file: FileToSend, road: Road) => {
  const put = await open(file, road);
  const { preSignedUrl, urlFile, contentType = file.type } = (await road.ask()) || {};
  if (!preSignedUrl || !urlFile) throw new Error('No upload address');
  if (road.wait) await new Promise(resolve => setTimeout(resolve, road.wait));
  const status = await put(preSignedUrl, contentType);
  // No other is a proof that the file is stored, not even 201 or 204.
  if (status !== 200) throw new Error(`Error with status ${status}`);
  return urlFile;
};

const sent = new WeakMap<FileToSend, Promise<string>>();

/**
 * Brings a photo, recording, film or document to storage and tells where it lies. Rejects unless it
 * has arrived; call again with the same record to try again. One that has arrived, or is on its way,
 * isn't sent twice, so `Promise.all` over several repeats only what failed.
 *
 *     const photo = { type: 'image/jpeg', read: () => getBlob(uri) }; // kept with its question
 *     const address = await sendFile(photo, { ask: () => signedUrlAttachment({ … }), wait: 2_000 });
 */
export const sendFile = (file: FileToSend, road: Road): Promise<string> => {
  const known = sent.get(file);
  if (known) return known;
  const sending = noteRequest(send(file, road));
  sent.set(file, sending);
  sending.catch(() => sent.delete(file));
  return sending;
};
