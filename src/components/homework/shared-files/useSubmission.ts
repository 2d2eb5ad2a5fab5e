import { CommonActions, useRoute } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { EARLIER, lostHandIns } from '@/components/common/assignments/lostHandIns';
import { askIfHandedIn, useListsUpdate } from '@/components/common/assignments/useHandIn';
import { showAlert } from '@/platform/alert';
import { platformName } from '@/platform/device-info';
import { useLatest } from '@/shared/hooks/useLatest';
import { useScreenNavigation } from '@/shared/navigation/screen';
import { showToast } from '@/shared/widgets/Toast';
import { sendFile } from '@/store/answers/sendFile';
import { useAppStore, useSenderToken } from '@/store/hooks';
import { getPresignedUrlSharedFile, submitSharedFile } from '@/store/school-online/api';
import type { SharedFile } from '@/store/school-online/types';
import { dropCaptures, findOthers, findWords, keepWords } from './captures';
import { TypeFileEnum } from './kinds';
import type { SharedUpload } from './types';

/** The storage isn't ready at once. */
const WAIT = 500;
/** A film over a weak line. */
const PATIENCE = 20 * 60_000;

/** Brings a file to storage and tells where it lies; once for each record, however often called. */
export const useBringToStorage = () => {
  const senderToken = useSenderToken();
  return (file: SharedUpload): Promise<string> =>
    sendFile(file, {
      ask: async () => {
        const reply = await getPresignedUrlSharedFile({
          token: senderToken(),
          extendsionFile: file.extension,
        });
        // Only iPhones are told which type to declare; elsewhere the file has its own.
        return platformName === 'ios' ? reply : { ...reply, contentType: undefined };
      },
      wait: WAIT,
      timeout: PATIENCE,
    });
};

const MADE: Record<number, string | undefined> = {
  [TypeFileEnum.AUDIO]: 'bài ghi âm',
  [TypeFileEnum.VIDIO]: 'video',
  [TypeFileEnum.Draw]: 'hình vẽ',
};

/** What else the pupil has made for the homework is deleted once it is in. */
const mayDeleteOthers = async (work: string, files: SharedFile[]): Promise<boolean> => {
  const others = await findOthers(
    work,
    files.map(({ typeFile }) => typeFile),
  );
  if (others.length === 0) return true;
  const names = others.map(kind => MADE[kind]).join(', ');
  return new Promise(resolve => {
    showAlert(
      '',
      `Mỗi lần chỉ nộp được một loại bài. Nếu nộp bài này, ${names} của bạn sẽ bị xóa.`,
      [
        { text: 'Ở lại', style: 'cancel', onPress: () => resolve(false) },
        { text: 'Nộp bài', onPress: () => resolve(true) },
      ],
    );
  });
};

const say = (kind: 'success' | 'error', text: string) => showToast(kind, 'Thông báo', text);

/** Photos arrive in any order. */
const contentOf = (words: string, files: SharedFile[]) =>
  JSON.stringify([words, ...files.map(({ urlFile }) => urlFile).sort()]);

/**
 * Hands the pupil's files and words in, and leaves for the screen from which the homework was opened. What
 * fails leaves the editor as it was.
 */
export const useSubmission = (assignClassId: string) => {
  const navigation = useScreenNavigation();
  const { key: ownKey } = useRoute();
  const senderToken = useSenderToken();
  const updateLists = useListsUpdate();
  const begin = useLatest();
  const [isBusy, setBusy] = useState(false);
  const isRunning = useRef(false);
  const [description, setDescription] = useState('');
  const store = useAppStore();
  const pupil = () => store.getState().user.userJwt?.userId;
  const [owner] = useState(pupil);
  const key = `${owner} ${assignClassId}`;
  useEffect(() => {
    void findWords(key).then(words => setDescription(typed => typed || words || ''));
  }, [key]);
  const onDescribe = (words: string) => {
    setDescription(words);
    keepWords(key, words);
  };

  const handIn = async (
    listFileAnswer: SharedFile[],
  ): Promise<'accepted' | 'refused' | 'earlier'> => {
    const content = contentOf(description, listFileAnswer);
    const token = senderToken();
    try {
      const reply = await submitSharedFile({
        token,
        assignClassId,
        descriptionAnswer: description,
        listFileAnswer,
      });
      if (reply?.status === 1) return 'accepted';
    } catch {
      lostHandIns.add(key, content);
    }
    if (!(await askIfHandedIn(assignClassId, token))) return 'refused';
    // The pupil may have changed the work since, or another device was quicker.
    return lostHandIns.hasOnly(key, content) ? 'accepted' : 'earlier';
  };

  /**
   * Takes the task and its editor away, also after a step back, and from under a screen that was
   * opened meanwhile: what is handed in isn't answered again.
   */
  const leaver = () => {
    const { routes } = navigation.getState();
    const place = routes.findIndex(({ key }) => key === ownKey);
    const done = routes.slice(Math.max(1, place - 1), place + 1).map(({ key }) => key);
    return () => {
      const state = navigation.getState();
      const left = state.routes.filter(({ key }) => !done.includes(key));
      if (left.length === state.routes.length) return;
      navigation.dispatch(CommonActions.reset({ ...state, routes: left, index: left.length - 1 }));
    };
  };

  /** `collect` brings the files to storage; without any it has told the pupil why. */
  const submit = async (collect: () => SharedFile[] | Promise<SharedFile[]>) => {
    if (isRunning.current) return;
    isRunning.current = true;
    setBusy(true);
    const isHere = begin();
    const leave = leaver();
    try {
      const files = await collect();
      // Whoever has left meanwhile has given it up.
      if (files.length === 0 || !isHere()) return;
      if (!(await mayDeleteOthers(key, files)) || !isHere()) return;
      const outcome = await handIn(files);
      if (outcome !== 'refused') dropCaptures(key);
      // Whoever has signed in meanwhile handed nothing in.
      if (pupil() !== owner) return;
      if (outcome === 'refused') {
        say('error', 'Nộp bài không thành công! ❌');
        return;
      }
      lostHandIns.forget(key);
      if (outcome === 'accepted') say('success', 'Nộp bài thành công! ✅');
      else showAlert('', EARLIER);
      updateLists();
      leave();
    } finally {
      isRunning.current = false;
      setBusy(false);
    }
  };
  /** `form` is for `EditorForm`, `work` for what is kept on the device. */
  return { submit, work: key, form: { isBusy, description, onDescribe } };
};

export type Submission = ReturnType<typeof useSubmission>;
