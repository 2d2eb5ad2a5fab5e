import type { HasFile, PutFile } from './types';

/** Stands in for the platform's module: every address holds a little ink, and none is ever read. */
export const hasFile: HasFile = async () => true;
export const putFile: PutFile = async ({ to, headers }) =>
  (await fetch(to, { method: 'PUT', headers, body: 'ink' })).status;
