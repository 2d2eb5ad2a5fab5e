import { useEffect, useRef, useState } from 'react';
import { showAlert } from '@/platform/alert';
import { openRecord } from '@/store/mock-exam/record';
import type { MockExamAnswerRecord, MockExamStepAnswer } from '@/store/mock-exam/types';

const UNKEPT =
  'Máy không lưu được bài làm, có thể do đã đầy bộ nhớ. Bạn đừng đóng ứng dụng trước khi nộp bài.';

/**
 * The answers of an attempt. Until they are handed in they are nowhere else: the pupil hears, once, if
 * the device can't keep them.
 */
export const useKeptAnswers = (userId: string, first: MockExamAnswerRecord) => {
  const [record] = useState(() => openRecord(userId, first));
  const isSilent = useRef(false);
  const tellUnkept = async () => {
    if ((await record.saved()) || isSilent.current) return;
    isSilent.current = true;
    showAlert('Thông báo', UNKEPT);
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: the first copy is made once.
  useEffect(() => {
    isSilent.current = false;
    void tellUnkept();
    return () => {
      isSilent.current = true;
    };
  }, []);

  const put: typeof record.put = (...answer) => {
    record.put(...answer);
    void tellUnkept();
  };
  /** As a question's page is opened with it. */
  const savedOf = (stepId: MockExamStepAnswer['stepId']) => {
    const answer = record.of(stepId);
    if (!answer) return {};
    const { dataOptionId, dataOptionText, imageAnswer } = answer;
    return { userOptionId: dataOptionId, userOptionText: dataOptionText, imageAnswer };
  };
  return { record, put, savedOf };
};
