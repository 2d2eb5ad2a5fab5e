import { useState } from 'react';
import { showAlert } from '@/platform/alert';
import { alertNetwork } from '@/shared/alerts';
import { useLoaded } from '@/shared/hooks/useLoaded';
import { usePause } from '@/shared/hooks/usePause';
import { useScreenNavigation } from '@/shared/navigation/screen';
import { getDoneFile } from '@/store/mock-exam/files';
import type { MockExamDoneFile } from '@/store/mock-exam/types';

const UNPUBLISHED = 'Bài kiểm tra hiện tại chưa được cập nhật đáp án. Bạn vui lòng quay lại sau.';

/** Reads the graded result, and tells the pupil when there is none. */
export const useDoneFile = (testId: string, logId: string): MockExamDoneFile | undefined => {
  const navigation = useScreenNavigation();
  const pause = usePause();
  const [attempt] = useState(`${testId}/${logId}`);
  const { data } = useLoaded(attempt, async (): Promise<MockExamDoneFile> => {
    try {
      const file = await getDoneFile(testId, logId);
      if (Array.isArray(file?.data)) return file;
      showAlert('Thông báo', UNPUBLISHED, [{ text: 'OK' }]);
      return { data: [] };
    } catch (error) {
      await pause(1000);
      alertNetwork(() => navigation.isFocused() && navigation.goBack());
      throw error;
    }
  });
  return data;
};
