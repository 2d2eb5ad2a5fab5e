import { useRef, useState, useSyncExternalStore } from 'react';
import { alertErrApi, alertImageErr } from '@/shared/alerts';
import { checkPermissionCamera } from '@/shared/permissions/prompts';
import type { AnswerPhoto, PhotoAnswers } from './photoAnswers';
import { type PhotoSource, takePhoto } from './takePhoto';

const none: AnswerPhoto[] = [];
const noWatch = () => () => {};

/** What the pupil does with the photos; every failure is told. There are none before the task. */
export const usePhotoAnswers = (answers: PhotoAnswers | undefined) => {
  const photos = useSyncExternalStore(answers?.watch ?? noWatch, answers?.photos ?? (() => none));
  const [isBusy, setBusy] = useState(false);
  const isRunning = useRef(false);

  /** One step at a time: a double tap mustn't open two cameras. */
  const run = async (step: () => Promise<unknown>) => {
    if (isRunning.current) return;
    isRunning.current = true;
    setBusy(true);
    try {
      await step();
    } finally {
      isRunning.current = false;
      setBusy(false);
    }
  };

  const upload = async () => {
    try {
      await answers?.upload();
      return true;
    } catch {
      alertImageErr();
      return false;
    }
  };
  const save = async (isLast?: boolean) => {
    try {
      await answers?.save(isLast);
      return true;
    } catch (error) {
      alertErrApi(undefined, error instanceof Error ? error.message : undefined);
      return false;
    }
  };
  /** The next photo may be taken while the list is on its way. */
  const uploadAndSave = async () => {
    await upload();
    void save();
  };

  return {
    photos,
    isBusy,
    add: (source: PhotoSource) =>
      checkPermissionCamera(() =>
        run(async () => {
          const address = await takePhoto(source);
          if (!address) return;
          answers?.add(address);
          await uploadAndSave();
        }),
      ),
    remove: (photo: AnswerPhoto) =>
      run(async () => {
        answers?.remove(photo);
        await save();
      }),
    retry: () => run(uploadAndSave),
    /** Whether the server has every photo. */
    settle: async () => (await upload()) && (await save(true)),
  };
};
