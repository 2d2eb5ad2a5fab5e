import { keepFile } from '../documents';
import { drawn } from './drawn';
import type { PictureFiles } from './types';

// Older browsers don't tell that nothing was chosen, so whoever asked would wait for good. They open one
// chooser after the other: with a newer one answered, those before it are closed.
document.addEventListener('change', ({ target }) => {
  for (const input of document.querySelectorAll<HTMLInputElement>('body > input[type=file]')) {
    if (input === target) return;
    // The package hears this event of newer browsers. A chosen file may still be being read.
    if (!input.files?.length) input.dispatchEvent(new Event('cancel'));
  }
});

// The address of a browser's file doesn't hold its name.
const names = new Map<string, string>();

export const { endsCancelled, whenChosen, savePicture, pictureOf }: PictureFiles = {
  endsCancelled: false,
  whenChosen: () =>
    new Promise(resolve => {
      const listen = ({ target }: Event) => {
        if (!(target as HTMLInputElement).files?.length) return;
        document.removeEventListener('change', listen);
        resolve();
      };
      document.addEventListener('change', listen);
    }),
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
