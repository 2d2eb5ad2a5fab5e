import { lastingAddress, type Picture, pickPicture, scalePicture } from '@/platform/pictures';
import { alertErrApi, alertMessage } from '@/shared/alerts';
import { QUALITY_RESIZE, WINDOW } from '@/shared/constants/const';

export type PhotoSource = 'library' | 'camera';

const WIDTH = 600;
/** As high as the phone would show it when held upright. */
const HEIGHT =
  (WIDTH * Math.max(WINDOW.width, WINDOW.height)) / Math.min(WINDOW.width, WINDOW.height);

const widthOf = (source: PhotoSource, { width, height }: Picture) =>
  source === 'camera' ? Math.min(WIDTH, Math.round((HEIGHT * width) / height)) : WIDTH;

const pick = async (source: PhotoSource): Promise<Picture | undefined> => {
  try {
    return await pickPicture(source);
  } catch (error) {
    // With a code it was cancelled, or the system has told the pupil by itself.
    const isKnown = !(error instanceof Error) || 'code' in error;
    if (source === 'library' && !isKnown) alertErrApi(undefined, error.message);
    return undefined;
  }
};

/**
 * Address of a photo small enough for a weak line, or nothing when there is none; the pupil has been
 * told why. The packages turn photos upright by themselves.
 */
export const takePhoto = async (source: PhotoSource): Promise<string | undefined> => {
  const picture = await pick(source);
  if (!picture) return undefined;
  if (!picture.width && !picture.height) {
    alertErrApi(undefined, 'Kích thước ảnh không hợp lệ');
    return undefined;
  }
  try {
    const width = widthOf(source, picture);
    const { uri } = await scalePicture(picture.uri, { width, quality: QUALITY_RESIZE / 100 });
    return await lastingAddress(uri);
  } catch {
    alertMessage('Unable to resize the photo', 'Check the console for full the error message');
    return undefined;
  }
};
