import { useState } from 'react';
import { useOnLeave } from '@/shared/hooks/useOnLeave';
import type { MockExamTestInfo } from '@/store/mock-exam/types';
import { MockExamInfoModal } from './MockExamInfoModal';

interface Opened {
  testId: string;
  known?: MockExamTestInfo;
  openedAt: number;
}

/**
 * What a tap on a test of a mock exam does: its card, which leads to the player and to the answers.
 * Draw `mockExamModal` once in the screen.
 */
export const useMockExamOpener = () => {
  const [opened, setOpened] = useState<Opened>();
  const close = () => setOpened(undefined);
  useOnLeave(close);

  return {
    /** `known`, where the server has just told how the pupil stands with the test. */
    openMockExam: (testId: string, known?: MockExamTestInfo) =>
      setOpened({ testId, known, openedAt: Date.now() }),
    mockExamModal: opened && (
      // Each opening asks anew: nothing of the last test's may stand there.
      <MockExamInfoModal
        key={opened.openedAt}
        testId={opened.testId}
        known={opened.known}
        onClose={close}
      />
    ),
  };
};
