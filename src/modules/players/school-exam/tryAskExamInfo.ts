import { delay } from '@/shared/time';
import { examPlayingApi } from '@/store/exam-playing/api';

/** Milliseconds. */
const PATIENCE = 10_000;

/** What the server says of the test by now. Asked past the slice, which would take it off the screen. */
export const tryAskExamInfo = (token: string, testId: string) => {
  const asked = examPlayingApi.getExamTestInfo({ token, testId }).catch(() => undefined);
  return Promise.race([asked, delay(PATIENCE).then(() => undefined)]);
};
