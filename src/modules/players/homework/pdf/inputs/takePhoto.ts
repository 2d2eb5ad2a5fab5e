import { lastingAddress, type Picture, pickPicture, scalePicture } from '@/platform/pictures';
import { alertMessage, showAlertPermission } from '@/shared/alerts';
import { QUALITY_RESIZE, WINDOW } from '@/shared/constants/const';
import { getBlob } from '@/shared/files';
import { failedChoice } from '@/shared/unfinished';
import { PHOTO_PERMISSIONS } from '../../../shared/photoPermissions';

export type PhotoSource = 'library' | 'camera';

/** `false` is one that came to nothing; there is none when the pupil may not or doesn't want to. */
export type TakenPhoto = { address: string; type: string } | false | undefined;

const WIDTH = 600;

/** Into a frame as high as the phone would show it, and never larger than it was taken. */
const shrink = ({ uri, width, height }: Picture) => {
  const highest = (WIDTH * WINDOW.height) / WINDOW.width;
  const scale = Math.min(1, WIDTH / width, highest / height);
  return scalePicture(uri, { width: Math.round(width * scale), quality: QUALITY_RESIZE / 100 });
};

/** A photo that may wait on the device. */
export const takePhoto = async (source: PhotoSource): Promise<TakenPhoto> => {
  const { ask, refused } = PHOTO_PERMISSIONS[source];
  if (!(await ask())) {
    showAlertPermission(refused);
    return undefined;
  }
  const picture = await pickPicture(source, { quality: 0.9 }).catch(failedChoice);
  if (!picture) return picture;
  if (source === 'library') {
    const type = picture.mimeType || (await getBlob(picture.uri)).type || 'image/jpeg';
    return { type, address: await lastingAddress(picture.uri) };
  }
  try {
    const { uri } = await shrink(picture);
    return { type: 'image/jpeg', address: await lastingAddress(uri) };
  } catch {
    alertMessage('Unable to resize the photo', 'Check the console for full the error message');
    return false;
  }
};
