import type { HasFile, PutFile } from './types';

const read = async (address: string) => (await fetch(address)).blob();

export const hasFile: HasFile = async address => (await read(address)).size > 0;

export const putFile: PutFile = async ({ file, to, headers, timeout }) => {
  const body = await read(file);
  if (!body.size) throw new Error('The file is empty');
  const signal = AbortSignal.timeout(timeout);
  const { status } = await fetch(to, { method: 'PUT', headers, body, signal });
  return status;
};
