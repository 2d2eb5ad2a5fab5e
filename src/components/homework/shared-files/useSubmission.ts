import { StackActions } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { isHandedIn, useListsUpdate } from '@/components/common/assignments/useHandIn';
import { platformName } from '@/platform/device-info';
import { useLatest } from '@/shared/hooks/useLatest';
import { useScreenNavigation } from '@/shared/navigation/screen';
import { showToast } from '@/shared/widgets/Toast';
import { type FileToSend, sendFile } from '@/store/answers/sendFile';
import { useSenderToken } from '@/store/hooks';
import { getPresignedUrlSharedFile, submitSharedFile } from '@/store/school-online/api';
import type { SharedFile } from '@/store/school-online/types';

/** A file of this device, on its way to the teacher. */
export type SharedUpload = FileToSend & { address: string; extension: string };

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

const say = (kind: 'success' | 'error', text: string) => showToast(kind, 'Thông báo', text);

/**
 * Hands the pupil's files in, and leaves for the screen from which the homework was opened. What
 * fails leaves the editor as it was.
 */
export const useSubmission = (assignClassId: string) => {
  const navigation = useScreenNavigation();
  const senderToken = useSenderToken();
  const updateLists = useListsUpdate();
  const begin = useLatest();
  const [isBusy, setBusy] = useState(false);
  const isRunning = useRef(false);
  /** An earlier press may have reached the server, though its reply never came. */
  const wasLost = useRef(false);

  const isAccepted = async (descriptionAnswer: string, listFileAnswer: SharedFile[]) => {
    const submission = { assignClassId, descriptionAnswer, listFileAnswer };
    try {
      const reply = await submitSharedFile({ token: senderToken(), ...submission });
      if (reply?.status === 1) return true;
    } catch {
      wasLost.current = true;
    }
    return wasLost.current && isHandedIn(assignClassId);
  };

  /** `collect` brings the files to storage; without any it has told the pupil why. */
  const submit = async (
    descriptionAnswer: string,
    collect: () => SharedFile[] | Promise<SharedFile[]>,
  ) => {
    if (isRunning.current) return;
    isRunning.current = true;
    setBusy(true);
    const isHere = begin();
    try {
      const files = await collect();
      // Whoever has left meanwhile has given it up.
      if (files.length === 0 || !isHere()) return;
      if (!(await isAccepted(descriptionAnswer, files))) {
        say('error', 'Nộp bài không thành công! ❌');
        return;
      }
      say('success', 'Nộp bài thành công! ✅');
      updateLists();
      if (navigation.isFocused()) navigation.dispatch(StackActions.pop(2));
    } finally {
      isRunning.current = false;
      setBusy(false);
    }
  };
  return { isBusy, submit };
};

export type Submission = ReturnType<typeof useSubmission>;
