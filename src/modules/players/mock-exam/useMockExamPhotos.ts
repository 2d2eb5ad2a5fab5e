import { useEffect, useRef, useState, useSyncExternalStore } from 'react';
import { showAlert } from '@/platform/alert';
import { lastingAddress } from '@/platform/pictures';
import { isSameId } from '@/shared/ids';
import { delay } from '@/shared/time';
import { useSenderToken } from '@/store/hooks';
import type { PhotoSource } from '../shared/shrinkPhoto';
import { type Asked, type KeptFile, unsentFilesOf } from '../shared/unsentFiles';
import { selectCamera, selectImage } from './photos';

/** Milliseconds. Some browsers never tell that nothing was chosen. */
const LONGEST_PICKING = 10_000;

interface Options {
  /** Names the pupil too. */
  attempt: string;
  /** Keeps a photo that has arrived among the answers, also once the player was left. */
  add: (asked: Asked, urlFile: string) => Promise<unknown>;
}

/** Photos as answers. One that didn't arrive stays on the device, and goes along when the test is handed in. */
export const useMockExamPhotos = ({ attempt, add }: Options) => {
  const token = useSenderToken();
  const [files] = useState(() => unsentFilesOf(attempt, { token, add }));
  /** The question whose page wants a photo: it stays this one's, wherever the pupil goes. */
  const [asked, setAsked] = useState<Asked>();
  const waiting = useSyncExternalStore(files.watch, files.waiting, files.waiting);
  /** What the picker gives, until it is among the files to be sent. */
  const picking = useRef<Promise<KeptFile | undefined>>(undefined);
  const isLeft = useRef(false);
  useEffect(() => {
    isLeft.current = false;
    void files.resume();
    return () => {
      isLeft.current = true;
    };
  }, [files]);

  const uploadImage = async (image: KeptFile): Promise<void> => {
    try {
      await files.deliver(image);
    } catch {
      // Taken back meanwhile, it is nobody's trouble any more.
      if (isLeft.current || !files.isWaiting(image)) return;
      showAlert('Thông báo', 'Tải ảnh lên không thành công', [
        { text: 'OK', style: 'cancel' },
        { text: 'Gửi lại', onPress: () => void uploadImage(image) },
      ]);
    }
  };

  const pick = async (source: PhotoSource, wanted: Asked): Promise<KeptFile | undefined> => {
    const photo = await (source === 'camera' ? selectCamera() : selectImage());
    if ('error' in photo) return;
    const { uri, type } = photo;
    const [, extension = ''] = type.split('/');
    const address = await lastingAddress(uri);
    return { asked: wanted, address, type, extension };
  };

  const take = async (source: PhotoSource) => {
    if (!asked || picking.current) return;
    picking.current = pick(source, asked);
    const image = await picking.current;
    picking.current = undefined;
    setAsked(undefined);
    if (image) await uploadImage(image);
  };

  const settle = async () => {
    // The time may be up while an old phone still makes the last photo smaller.
    if (picking.current) await Promise.race([picking.current, delay(LONGEST_PICKING)]);
    return files.settle();
  };

  return {
    isChoosing: asked !== undefined,
    /** Of a question: what the server hasn't got yet. */
    waitingFor: (stepId: Asked['stepId']) =>
      waiting
        .filter(({ asked: { stepId: other } }) => isSameId(other, stepId))
        .map(photo => ({ photo, isOnItsWay: files.isOnItsWay(photo) })),
    sendAgain: (photo: KeptFile) => void uploadImage(photo),
    remove: files.remove,
    choose: ({ stepId, stepIndex }: Asked) => setAsked({ stepId, stepIndex }),
    close: () => setAsked(undefined),
    take,
    settle,
    forget: files.forget,
  };
};
