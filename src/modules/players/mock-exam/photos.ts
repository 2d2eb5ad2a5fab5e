import { type Picture, pickPicture } from '@/platform/pictures';
import { checkPermissionCamera } from '@/shared/permissions/prompts';
import { type PhotoSource, shrinkPhoto } from '../shared/shrinkPhoto';

type AnswerPhoto = Picture & { type: string };

/** No photo: the pupil didn't want one, or the system gave none. */
const NONE = { error: true } as const;

/** The picker keeps silent about a camera that may not be used. */
const mayUse = async (source: PhotoSource): Promise<boolean> => {
  let isGranted = source === 'library';
  if (!isGranted) {
    await checkPermissionCamera(() => {
      isGranted = true;
    });
  }
  return isGranted;
};

const photoFrom = (source: PhotoSource) => async (): Promise<AnswerPhoto | typeof NONE> => {
  try {
    if (!(await mayUse(source))) return NONE;
    const photo = await shrinkPhoto(source, await pickPicture(source));
    return { ...photo, type: 'image/jpeg' };
  } catch {
    return NONE;
  }
};

export const selectImage = photoFrom('library');
export const selectCamera = photoFrom('camera');
