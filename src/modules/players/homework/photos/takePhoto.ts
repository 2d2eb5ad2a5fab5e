import { endsCancelled, lastingAddress, type Picture, pickPicture } from '@/platform/pictures';
import { alertErrApi, alertMessage } from '@/shared/alerts';
import { type PhotoSource, shrinkPhoto } from '../../shared/shrinkPhoto';

export type { PhotoSource };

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
 * told why. `showBusy` covers the buttons, but never for a choice that may not end.
 */
export const takePhoto = async (
  source: PhotoSource,
  showBusy: () => void,
): Promise<string | undefined> => {
  if (endsCancelled) showBusy();
  const picture = await pick(source);
  if (!picture) return undefined;
  showBusy();
  if (!picture.width && !picture.height) {
    alertErrApi(undefined, 'Kích thước ảnh không hợp lệ');
    return undefined;
  }
  try {
    const { uri } = await shrinkPhoto(source, picture);
    return await lastingAddress(uri);
  } catch {
    alertMessage('Unable to resize the photo', 'Check the console for full the error message');
    return undefined;
  }
};
