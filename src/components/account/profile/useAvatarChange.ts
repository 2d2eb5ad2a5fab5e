/*
 * Picks a picture, uploads it as a data URL and reports the outcome.
 */
import { useRef } from 'react';
import { pickSquare } from '@/platform/pictures';
import { alertMessage } from '@/shared/alerts';
import { askingScreen } from '@/shared/navigation/players';
import { useAppDispatch } from '@/store/hooks';
import { awaitRequest } from '@/store/request/awaitRequest';
import { updateAvatarRequest } from '@/store/user/slice';

/** Lets the pupil choose a picture and makes it theirs. One at a time, however often it is tapped. */
export const useAvatarChange = () => {
  const dispatch = useAppDispatch();
  // A ref and not state: it changes at once, so a second tap before the next render is already
  // turned away.
  const isBusy = useRef(false);

  return async () => {
    if (isBusy.current) return;
    isBusy.current = true;
    // Taken before the first await, while the screen that asked is still the current one.
    const { tell } = askingScreen();
    try {
      // A failed pick ends like a cancelled one, silently; the finally still frees the button.
      const picture = await pickSquare(400).catch(() => undefined);
      if (!picture) return;
      // A type of "image/png" gives the extension "png".
      const { type, base64 } = picture;
      await awaitRequest(dispatch, updateAvatarRequest, {
        imageBase64: `data:${type};base64,${base64}`,
        extFile: type.split('/')[1] ?? '',
      });
      tell(() => alertMessage('Thông báo', 'Thay đổi ảnh đại diện thành công!'));
    } catch {
      tell(() => alertMessage('Woops', 'upload avatar không thành công!'));
    } finally {
      isBusy.current = false;
    }
  };
};
