import { endsCancelled, lastingAddress, type Picture, pickPicture } from '@/platform/pictures';
import { alertErrApi, alertMessage } from '@/shared/alerts';
import { failedChoice } from '@/shared/unfinished';
import { type PhotoSource, shrinkPhoto } from '../../shared/shrinkPhoto';

export type { PhotoSource };

const pick = async (source: PhotoSource): Promise<Picture | false | undefined> => {
  try {
    return await pickPicture(source);
  } catch (error) {
    // With a code it was cancelled, or the system has told the pupil by itself.
    const isKnown = !(error instanceof Error) || 'code' in error;
    if (source === 'library' && !isKnown) alertErrApi(undefined, error.message);
    return failedChoice(error);
  }
};

/**
 * Address of a photo small enough for a weak line, or nothing when there is none, `false` where one was
 * chosen; the pupil has been told why. `showBusy` covers the buttons, but never for a choice that may not end.
 */
export const takePhoto = async (
  source: PhotoSource,
  showBusy: () => void,
): Promise<string | false | undefined> => {
  if (endsCancelled) showBusy();
  const picture = await pick(source);
  if (!picture) return picture;
  showBusy();
  if (!picture.width && !picture.height) {
    alertErrApi(undefined, 'Kích thước ảnh không hợp lệ');
    return false;
  }
  try {
    const { uri } = await shrinkPhoto(source, picture);
    return await lastingAddress(uri);
  } catch {
    alertMessage('Unable to resize the photo', 'Check the console for full the error message');
    return false;
  }
};
