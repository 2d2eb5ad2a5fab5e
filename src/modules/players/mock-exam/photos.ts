import { type Picture, pickPicture } from '@/platform/pictures';
import { checkPermissionCamera } from '@/shared/permissions/prompts';
import { failedChoice } from '@/shared/unfinished';
import { type PhotoSource, shrinkPhoto } from '../shared/shrinkPhoto';

type AnswerPhoto = Picture & { type: string };

/** No photo: the pupil didn't want one, or, where it `isLost`, the system gave none. */
type NoPhoto = { error: true; isLost?: boolean };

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

const photoFrom = (source: PhotoSource) => async (): Promise<AnswerPhoto | NoPhoto> => {
  try {
    if (!(await mayUse(source))) return { error: true };
    const photo = await shrinkPhoto(source, await pickPicture(source));
    return { ...photo, type: 'image/jpeg' };
  } catch (error) {
    return { error: true, isLost: failedChoice(error) === false };
  }
};

export const selectImage = photoFrom('library');
export const selectCamera = photoFrom('camera');
