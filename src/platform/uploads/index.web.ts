import type { PutFile } from './types';

export const putFile: PutFile = async ({ file, to, headers, timeout }) => {
  const body = await (await fetch(file)).blob();
  if (!body.size) throw new Error('The file is empty');
  const signal = AbortSignal.timeout(timeout);
  const { status } = await fetch(to, { method: 'PUT', headers, body, signal });
  return status;
};
