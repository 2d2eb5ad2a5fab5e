import type { Uploads } from './types';

/** Stands in for the platform's module: each file holds its own address. */
export const { putFile, lastingAddress, findFile, lookOf, dropFile }: Uploads = {
  putFile: async ({ file, to, headers }) =>
    (await fetch(to, { method: 'PUT', headers, body: file })).status,
  lastingAddress: async address => address,
  findFile: async address => address,
  lookOf: async address => address,
  dropFile: () => {},
};
