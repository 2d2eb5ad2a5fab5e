import { keepFile } from '../documents';
import { drawn } from './drawn';
import type { PictureFiles } from './types';

// The address of a browser's file doesn't hold its name.
const names = new Map<string, string>();

export const { savePicture, pictureOf }: PictureFiles = {
  savePicture: async address => {
    await keepFile(address, names.get(address) ?? 'velmora.png');
  },
  pictureOf: async (drawing, name) => {
    const reply = await fetch(`data:image/png;base64,${await drawn(drawing)}`);
    const address = URL.createObjectURL(await reply.blob());
    names.set(address, `${name}.png`);
    return address;
  },
};
