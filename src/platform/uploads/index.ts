import { File } from 'expo-file-system';
import type { HasFile, PutFile } from './types';

export const hasFile: HasFile = async address => new File(address).size > 0;

/** iPhones go on with it while the app is in the background. */
export const putFile: PutFile = async ({ file: address, to, headers, timeout }) => {
  const file = new File(address);
  if (!file.size) throw new Error('The file is empty');
  const handle = new AbortController();
  const timer = setTimeout(() => handle.abort(), timeout);
  try {
    const { status } = await file.upload(to, {
      httpMethod: 'PUT',
      headers,
      signal: handle.signal,
    });
    return status;
  } finally {
    clearTimeout(timer);
  }
};
