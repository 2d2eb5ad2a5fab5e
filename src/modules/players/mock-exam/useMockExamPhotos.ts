import { useEffect, useRef, useState } from 'react';
import { showAlert } from '@/platform/alert';
import { lastingAddress } from '@/platform/pictures';
import { useAppStore } from '@/store/hooks';
import type { PhotoSource } from '../shared/shrinkPhoto';
import { type Asked, type KeptFile, unsentFilesOf } from '../shared/unsentFiles';
import { selectCamera, selectImage } from './photos';

interface Options {
  /** Names the pupil too. */
  attempt: string;
  /** Puts a photo that has arrived among the answers, also once the player was left. */
  add: (asked: Asked, urlFile: string) => void;
}

/** Photos as answers. One that didn't arrive stays on the device, and goes along when the test is handed in. */
export const useMockExamPhotos = ({ attempt, add }: Options) => {
  const store = useAppStore();
  const [files] = useState(() =>
    unsentFilesOf(attempt, {
      token: () => store.getState().auth.token,
      add: async (asked, urlFile) => add(asked, urlFile),
    }),
  );
  /** The question whose page wants a photo: it stays this one's, wherever the pupil goes. */
  const [asked, setAsked] = useState<Asked>();
  const [uploads, setUploads] = useState(0);
  const isPicking = useRef(false);
  const isLeft = useRef(false);
  useEffect(() => {
    isLeft.current = false;
    void files.resume();
    return () => {
      isLeft.current = true;
    };
  }, [files]);

  const uploadImage = async (image: KeptFile): Promise<void> => {
    setUploads(count => count + 1);
    try {
      await files.deliver(image);
    } catch {
      if (isLeft.current) return;
      showAlert('Thông báo', 'Tải ảnh lên không thành công', [
        { text: 'OK', style: 'cancel' },
        { text: 'Gửi lại', onPress: () => void uploadImage(image) },
      ]);
    } finally {
      setUploads(count => count - 1);
    }
  };

  const take = async (source: PhotoSource) => {
    if (!asked || isPicking.current) return;
    isPicking.current = true;
    const photo = await (source === 'camera' ? selectCamera() : selectImage());
    isPicking.current = false;
    setAsked(undefined);
    if ('error' in photo) return;
    const { uri, type } = photo;
    const [, extension = ''] = type.split('/');
    const address = await lastingAddress(uri).catch(() => uri);
    await uploadImage({ asked, address, type, extension });
  };

  return {
    isChoosing: asked !== undefined,
    isUploading: uploads > 0,
    choose: ({ stepId, stepIndex }: Asked) => setAsked({ stepId, stepIndex }),
    close: () => setAsked(undefined),
    take,
    settle: files.settle,
    forget: files.forget,
  };
};
