import type { Uploads } from './types';

/** Stands in for the platform's module: every address holds a little ink, and none is ever read. */
export const { putFile, lastingAddress, findFile, dropFile }: Uploads = {
  putFile: async ({ to, headers }) =>
    (await fetch(to, { method: 'PUT', headers, body: 'ink' })).status,
  lastingAddress: async address => address,
  findFile: async address => address,
  dropFile: () => {},
};
