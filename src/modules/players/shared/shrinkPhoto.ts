import { type Picture, scalePicture } from '@/platform/pictures';
import { QUALITY_RESIZE, WINDOW } from '@/shared/constants/const';

export type PhotoSource = 'library' | 'camera';

const WIDTH = 600;
/** As high as the phone would show it when held upright. */
const HEIGHT =
  (WIDTH * Math.max(WINDOW.width, WINDOW.height)) / Math.min(WINDOW.width, WINDOW.height);

const widthOf = (source: PhotoSource, { width, height }: Picture) =>
  source === 'camera' ? Math.min(WIDTH, Math.round((HEIGHT * width) / height)) : WIDTH;

/** A copy small enough for a weak line. The packages turn photos upright by themselves. */
export const shrinkPhoto = (source: PhotoSource, picture: Picture): Promise<Picture> =>
  scalePicture(picture.uri, { width: widthOf(source, picture), quality: QUALITY_RESIZE / 100 });
