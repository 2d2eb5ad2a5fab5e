import { useState } from 'react';
import { showAlert } from '@/platform/alert';
import { useLatest } from '@/shared/hooks/useLatest';
import type { SharedFile } from '@/store/school-online/types';
import { type SharedUpload, useBringToStorage, useSubmission } from './useSubmission';

const tellFailure = () =>
  showAlert('', 'Tải file lên không thành công. Bạn hãy nhấn "Nộp bài" để gửi lại.');

/**
 * One recording, film or drawing. It goes to storage as soon as it is made, while the pupil writes a
 * few words to it; what didn't arrive goes again when the pupil hands it in.
 */
export const useCapture = (assignId: string, typeFile: number) => {
  const bring = useBringToStorage();
  const begin = useLatest();
  const { submit, form } = useSubmission(assignId);
  const [capture, setCapture] = useState<SharedUpload>();
  const [isUploading, setUploading] = useState(false);

  const keep = async (made: SharedUpload) => {
    const isWanted = begin();
    setCapture(made);
    setUploading(true);
    const hasArrived = await bring(made).then(
      () => true,
      () => false,
    );
    if (!isWanted()) return;
    setUploading(false);
    if (!hasArrived) tellFailure();
  };
  const discard = () => {
    begin();
    setCapture(undefined);
    setUploading(false);
  };
  const collect = async (): Promise<SharedFile[]> => {
    if (!capture) return [];
    try {
      return [{ typeFile, urlFile: await bring(capture) }];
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
