import { keepFile } from '../documents';
import type { DownloadFile } from './types';

export const downloadFile: DownloadFile = async ({ address, name, headers }) => {
  let file: string;
  try {
    // A browser leaves out the headers that are its own, such as "Host".
    const reply = await fetch(address, { headers });
    if (!reply.ok) return 'failed';
    file = URL.createObjectURL(await reply.blob());
  } catch {
    return 'failed';
  }
  await keepFile(file, name);
  // The browser reads the file once its own dialogs are through.
  setTimeout(() => URL.revokeObjectURL(file), 60_000);
  return 'saved';
};
