import { useEffect, useRef, useState, useSyncExternalStore } from 'react';
import { showAlert } from '@/platform/alert';
import { lastingAddress } from '@/platform/pictures';
import { useSecondTap } from '@/shared/hooks/useSecondTap';
import { isSameId } from '@/shared/ids';
import { createUnfinished } from '@/shared/unfinished';
import { useSenderToken } from '@/store/hooks';
import type { PhotoSource } from '../shared/shrinkPhoto';
import { type Asked, type KeptFile, unsentFilesOf } from '../shared/unsentFiles';
import { selectCamera, selectImage } from './photos';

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
  const [unfinished] = useState(createUnfinished);
  const isSecondTap = useSecondTap();
  const isOver = useRef(false);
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

  const pick = async (source: PhotoSource, wanted: Asked): Promise<unknown> => {
    const photo = await (source === 'camera' ? selectCamera() : selectImage());
    if ('error' in photo) return !photo.isLost;
    const { uri, type } = photo;
    const [, extension = ''] = type.split('/');
    const address = await lastingAddress(uri);
    const image = { asked: wanted, address, type, extension };
    // The test was handed in without it.
    if (isOver.current) files.remove(image);
    else void uploadImage(image);
    return true;
  };

  const take = async (source: PhotoSource) => {
    // Some browsers never tell that nothing was chosen: no choice waits for another.
    if (!asked || isSecondTap()) return;
    await unfinished.addChoice(pick(source, asked));
    setAsked(now => (now === asked ? undefined : now));
  };

  const settle = async () => {
    // The time may be up while an old phone still makes the last photo smaller.
    const isFinished = await unfinished.settle();
    return (await files.settle()) && isFinished;
  };

  const arrive = async () => {
    const isFinished = await unfinished.finish();
    return (await files.arrive()) && isFinished;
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
    /** The same for as long as it takes. */
    arrive,
    forget: () => {
      isOver.current = true;
      files.forget();
    },
  };
};
