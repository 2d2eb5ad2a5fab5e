import { useEffect, useRef } from 'react';
import { showAlert } from '@/platform/alert';
import { getAppState, onAppStateChange } from '@/platform/app-state';
import { useSteady } from '@/shared/hooks/useSteady';
import { askWorldTime } from '@/store/answers/worldTime';
import { useAppStore } from '@/store/hooks';
import type { ExamTestInfo } from '@/store/school-exam/types';
import { schoolExamTracker } from '@/store/tracking/schoolExamTracker';

/** Milliseconds outside the app that nobody asks about. */
const GRACE = 3_000;
/** Seconds by which a phone's clock may differ from the world's. */
const TOLERANCE = 120;

const warn = (text: string) => showAlert('Cảnh báo', text);

/** The pupil's clock may be set back to win time: whoever returns is compared with a public one. */
const checkClock = async () => {
  const worldTime = await askWorldTime();
  if (worldTime === undefined) return;
  if (Math.abs(worldTime - Math.ceil(Date.now() / 1000)) <= TOLERANCE) return;
  warn(
    'Chúng tôi phát hiện hành vi gian lận của bạn, thông tin sẽ được chuyển tới người phụ trách, vui lòng thực hiện đúng quy chế thi.',
  );
};

/** Notices who leaves the app during a monitored exam, and whose clock is wrong. */
export const useExamWatch = ({ isMonitor, testId }: ExamTestInfo, secondsLeft: number): void => {
  const store = useAppStore();
  const lastState = useRef(getAppState());
  const leftAt = useRef<number>(undefined);

  const returned = useSteady(() => {
    const away = leftAt.current === undefined ? 0 : Date.now() - leftAt.current;
    leftAt.current = undefined;
    const { monitorStatus } = store.getState().examPlaying;
    if (isMonitor && secondsLeft > 0 && monitorStatus && away > GRACE) {
      warn('Bạn vừa rời khỏi màn hình khu vực thi');
      void schoolExamTracker.trackWithProperties(
        'SchoolExam',
        { action: 'OUTSCREEN', testId },
        store.dispatch,
      );
    }
    void checkClock();
  });

  useEffect(
    () =>
      onAppStateChange(state => {
        const before = lastState.current;
        lastState.current = state;
        if (state === 'active') {
          if (before !== 'active') returned();
        } else if (state === 'background' || before !== 'background') leftAt.current = Date.now();
      }),
    [returned],
  );
};
