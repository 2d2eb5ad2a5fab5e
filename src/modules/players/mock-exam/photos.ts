import { type Picture, pickPicture } from '@/platform/pictures';
import { type PhotoSource, shrinkPhoto } from '../shared/shrinkPhoto';

type AnswerPhoto = Picture & { type: string };

/** No photo: the pupil didn't want one, or the system gave none. The picker tells why by itself. */
const NONE = { error: true } as const;

const photoFrom = (source: PhotoSource) => async (): Promise<AnswerPhoto | typeof NONE> => {
  try {
    const photo = await shrinkPhoto(source, await pickPicture(source));
    return { ...photo, type: 'image/jpeg' };
  } catch {
    return NONE;
  }
};

export const selectImage = photoFrom('library');
export const selectCamera = photoFrom('camera');
