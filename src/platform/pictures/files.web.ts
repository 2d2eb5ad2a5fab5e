import { keepFile } from '../documents';
import { drawn } from './drawn';
import type { PictureFiles } from './types';

// The address of a browser's file doesn't hold its name.
const names = new Map<string, string>();

export const { savePicture, pictureOf, lastingAddress }: PictureFiles = {
  savePicture: async address => {
    await keepFile(address, names.get(address) ?? 'velmora.png');
  },
  pictureOf: async (drawing, name) => {
    const reply = await fetch(`data:image/png;base64,${await drawn(drawing)}`);
    const address = URL.createObjectURL(await reply.blob());
    names.set(address, `${name}.png`);
    return address;
  },
  // The usual address ends with the page: this one holds the picture itself.
  lastingAddress: async address => {
    const bytes = await (await fetch(address)).blob();
    return new Promise((resolve, reject) => {
      const reader = new FileReader();
      reader.onload = () => resolve(String(reader.result));
      reader.onerror = () => reject(reader.error);
      reader.readAsDataURL(bytes);
    });
  },
};
