import { File, Paths } from 'expo-file-system';
import { requestPermissionsAsync, saveToLibraryAsync } from 'expo-media-library/legacy';
import { drawn } from './drawn';
import type { PictureFiles } from './types';

export const { endsCancelled, whenChosen, savePicture, pictureOf }: PictureFiles = {
  endsCancelled: true,
  savePicture: async address => {
    const { granted } = await requestPermissionsAsync(true, ['photo']);
    if (!granted) throw new Error('Photos may not be added');
    await saveToLibraryAsync(address);
  },
  pictureOf: async (drawing, name) => {
    const base64 = await drawn(drawing);
    const file = new File(Paths.cache, `${name}.png`);
    file.create({ overwrite: true });
    await file.write(base64, { encoding: 'base64' });
    return file.uri;
  },
};
