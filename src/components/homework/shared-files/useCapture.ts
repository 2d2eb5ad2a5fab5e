import { useEffect, useRef, useState } from 'react';
import { showAlert } from '@/platform/alert';
import { lastingAddress } from '@/platform/uploads';
import { useLatest } from '@/shared/hooks/useLatest';
import { useSteady } from '@/shared/hooks/useSteady';
import type { SharedFile } from '@/store/school-online/types';
import {
  type Capture,
  closing,
  dropCapture,
  findCapture,
  keepCapture,
  noteArrival,
} from './captures';
import type { SharedUpload } from './types';
import { useBringToStorage, useSubmission } from './useSubmission';

const tellFailure = () =>
  showAlert('', 'Tải file lên không thành công. Bạn hãy nhấn "Nộp bài" để gửi lại.');

/**
 * One recording, film or drawing. It goes to storage as soon as it is made, while the pupil writes a
 * few words to it; what didn't arrive goes again when the pupil hands it in.
 */
export const useCapture = (assignId: string, typeFile: number) => {
  const bring = useBringToStorage();
  const begin = useLatest();
  const { submit, form, work } = useSubmission(assignId);
  const [capture, setCapture] = useState<Capture>();
  const [isUploading, setUploading] = useState(false);
  const isLeft = useRef(false);
  useEffect(() => {
    isLeft.current = false;
    return () => {
      isLeft.current = true;
    };
  }, []);

  const send = async (made: Capture, isWanted: () => boolean) => {
    setCapture(made);
    if (made.urlFile) return;
    setUploading(true);
    const urlFile = await bring(made).catch(() => undefined);
    if (urlFile) void noteArrival(work, typeFile, made, urlFile);
    if (!isWanted()) return;
    setUploading(false);
    if (!urlFile) tellFailure();
  };
  /** Resolves once the device has it. After the editor was left it sets out when that is next opened. */
  const keep = async (made: SharedUpload) => {
    const isWanted = begin();
    const lasting = { ...made, address: await lastingAddress(made.address) };
    keepCapture(work, typeFile, lasting);
    if (isWanted() && !isLeft.current) void send(lasting, isWanted);
  };
  const restore = useSteady(async () => {
    const isWanted = begin();
    await closing.settle();
    const kept = await findCapture(work, typeFile);
    if (kept && isWanted()) await send(kept, isWanted);
  });
  useEffect(() => void restore(), [restore]);

  const discard = () => {
    begin();
    void dropCapture(work, typeFile);
    setCapture(undefined);
    setUploading(false);
  };
  const collect = async (): Promise<SharedFile[]> => {
    if (!capture) return [];
    try {
      return [{ typeFile, urlFile: capture.urlFile ?? (await bring(capture)) }];
    } catch {
      tellFailure();
      return [];
    }
  };
  return {
    capture,
    keep,
    discard,
    /** For `EditorForm`. */
    form: { ...form, isUploading, onSubmit: () => void submit(collect) },
  };
};
