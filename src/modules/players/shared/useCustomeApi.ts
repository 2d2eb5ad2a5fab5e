import { useCallback } from 'react';
import { getSignedUrlRequest, uploadImageAnswerRequest } from '@/store/exam-playing/slice';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { dispatchSync } from '@/store/request/dispatchSync';

const orThrow = async <Reply>(outcome: Promise<Reply>, text: string): Promise<Reply> => {
  try {
    return await outcome;
  } catch (cause) {
    throw new Error(text, { cause });
  }
};

/**
 * Files of answers: an upload address of the school exam, and the upload to any such address. A
 * second call of the same kind replaces the first, which then never settles.
 */
export const useCustomeApi = () => {
  const dispatch = useAppDispatch();
  const token = useAppSelector(state => state.auth.token);

  const getSignedUrl = useCallback(
    (extensionFile: string, fileType: string) =>
      orThrow(
        dispatchSync(dispatch, getSignedUrlRequest, {
          token,
          body: { extensionFile, fileType },
        }),
        'Error getSignedUrlAnswer',
      ),
    [dispatch, token],
  );
  const uploadImage = useCallback(
    (preSignedUrl: string, blob: Blob, fileType: string) =>
      orThrow(
        dispatchSync(dispatch, uploadImageAnswerRequest, {
          preSignedUrl,
          blob,
          fileType,
        }),
        'Upload image error',
      ),
    [dispatch],
  );
  return { getSignedUrl, uploadImage };
};
