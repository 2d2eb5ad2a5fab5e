import { patienceFor } from './patience';
import type { Uploads } from './types';

/** Bytes. What is to outlast the page shares a few megabytes with all answers. */
const LARGEST = 2_000_000;

const read = async (address: string) => (await fetch(address)).blob();

export const { putFile, lastingAddress, findFile, lookOf, dropFile }: Uploads = {
  putFile: async ({ file, to, headers, timeout }) => {
    const body = await read(file);
    if (!body.size) throw new Error('The file is empty');
    const signal = AbortSignal.timeout(patienceFor(body.size, timeout));
    const { status } = await fetch(to, { method: 'PUT', headers, body, signal });
    return status;
  },
  // The usual address ends with the page: this one holds the file itself.
  lastingAddress: async address => {
    const bytes = await read(address).catch(() => undefined);
    if (!bytes || bytes.size > LARGEST) return address;
    // A film's type lists its codecs: the comma between them would end the head of the new address.
    const [type] = bytes.type.split(';');
    return new Promise(resolve => {
      const reader = new FileReader();
      reader.onload = () => {
        URL.revokeObjectURL(address);
        resolve(String(reader.result));
      };
      reader.onerror = () => resolve(address);
      reader.readAsDataURL(bytes.slice(0, bytes.size, type));
    });
  },
  findFile: async address =>
    read(address).then(
      ({ size }) => (size > 0 ? address : undefined),
      () => undefined,
    ),
  // It holds the file itself, or is a larger one's that ends with `dropFile`.
  lookOf: async address => (address.startsWith('data:') ? address : undefined),
  // Else the browser keeps its bytes until the tab is closed.
  dropFile: address => URL.revokeObjectURL(address),
};
