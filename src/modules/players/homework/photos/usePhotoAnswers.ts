import { useEffect, useRef, useState, useSyncExternalStore } from 'react';
import { alertErrApi, alertImageErr } from '@/shared/alerts';
import { REQUEST_TIME_OUT } from '@/shared/constants/const';
import { useSecondTap } from '@/shared/hooks/useSecondTap';
import { checkPermissionCamera } from '@/shared/permissions/prompts';
import { DOUBLE_TAP } from '@/shared/secondTap';
import { delay } from '@/shared/time';
import type { AnswerPhoto, PhotoAnswers } from './photoAnswers';
import { type PhotoSource, takePhoto } from './takePhoto';

const none: AnswerPhoto[] = [];
const noWatch = () => () => {};

/** Milliseconds for photos that are still on their way when the pupil hands in. */
const LONGEST_SETTLE = 30_000;

const succeeds = (work: Promise<void> | undefined, within: number) =>
  Promise.race([work?.then(() => true), delay(within)]).catch(() => false);

/** What the pupil does with the photos; every failure is told. There are none before the task. */
export const usePhotoAnswers = (answers: PhotoAnswers | undefined) => {
  const photos = useSyncExternalStore(answers?.watch ?? noWatch, answers?.photos ?? (() => none));
  const [isChoosing, setChoosing] = useState(false);
  const isOpen = useRef(false);
  const isLeft = useRef(false);
  const isSecondTap = useSecondTap();
  const isSecondOpening = useSecondTap();
  // Another device's photos come with a save, and move the crosses under a finger.
  const order = photos.map(({ address }) => address).join();
  const movedAt = useRef(0);
  // biome-ignore lint/correctness/useExhaustiveDependencies: it tells when the order changes.
  useEffect(() => {
    movedAt.current = Date.now();
  }, [order]);
  useEffect(() => {
    isLeft.current = false;
    return () => {
      isLeft.current = true;
    };
  }, []);

  // What the last visit left goes out at once. Its tiles, and handing in, tell if it doesn't arrive.
  useEffect(() => {
    const resume = async () => {
      await answers?.upload().catch(() => undefined);
      await answers?.save();
    };
    resume().catch(() => undefined);
  }, [answers]);

  const save = async () => {
    try {
      await answers?.save();
    } catch (error) {
      if (!isLeft.current) alertErrApi(undefined, (error as Error).message);
    }
  };
  /** The pupil goes on meanwhile: over a weak line it takes minutes, and a clock may run. */
  const send = async (only?: string) => {
    try {
      await answers?.upload(only);
    } catch {
      if (!isLeft.current) alertImageErr();
    }
    await save();
  };
  const saveAll = async () => {
    await answers?.save(true);
    // A slow photo may have arrived meanwhile.
    while (answers?.isSaved() === false) await answers.save();
  };

  return {
    photos,
    isChoosing,
    add: (source: PhotoSource) =>
      checkPermissionCamera(async () => {
        // A double tap mustn't open two cameras. Later ones may: some browsers never end a cancelled choice.
        const isSecond = isSecondOpening();
        if (!answers || (isOpen.current && isSecond)) return;
        isOpen.current = true;
        const take = async () => {
          const address = await takePhoto(source, () => setChoosing(true));
          if (address) answers.add(address);
          return address;
        };
        const address = await answers.unfinished.addChoice(take()).finally(() => {
          isOpen.current = false;
          setChoosing(false);
        });
        if (address) await send(address);
      }),
    remove: (photo: AnswerPhoto) => {
      // A clock that is set back must not lock the crosses.
      if (isSecondTap() || Math.abs(Date.now() - movedAt.current) < DOUBLE_TAP) return;
      answers?.remove(photo);
      void save();
    },
    retry: () => void send(),
    /** Waits for as long as a photo is on its way. Tells whether the storage has all. */
    arrive: async () => {
      const isMade = await answers?.unfinished.finish();
      try {
        await answers?.upload();
        return isMade !== false;
      } catch {
        return false;
      }
    },
    /**
     * Whether the storage has every photo, and the server the list of those that it has. Whoever does
     * without the others doesn't wait for them.
     */
    settle: async (patience = LONGEST_SETTLE) => {
      const isMade = await answers?.unfinished.settle();
      const hasArrived = await succeeds(answers?.upload(), patience);
      // Earlier saves may hang before this one, each for as long.
      const hasList = await succeeds(saveAll(), REQUEST_TIME_OUT);
      // Where only the last look at the list failed, all of it was saved before.
      return { hasPhotos: isMade && hasArrived, hasList: hasList || answers?.isSaved() };
    },
  };
};
