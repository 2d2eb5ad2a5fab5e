import type { Svg } from 'react-native-svg';

// A drawing that can't be drawn never answers.
const PATIENCE = 5_000;

/** The drawing as a PNG, in base64. */
export const drawn = (drawing: Svg): Promise<string> =>
  new Promise((resolve, reject) => {
    const late = setTimeout(() => reject(new Error('The drawing gave no picture')), PATIENCE);
    drawing.toDataURL(base64 => {
      clearTimeout(late);
      resolve(base64);
    });
  });
