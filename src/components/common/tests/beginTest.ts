import { unlessRefused } from '@/store/mock-exam/attempt';
import { testApi } from '@/store/test/api';
import { TestStatus } from '@/store/test/status';

export const MARKING_TEXT = 'Bài thi đang được chấm điểm';

type Id = string | number;
interface Wish {
  testId: string;
  token?: string;
  /** The state in which the pupil saw it. */
  seen: number;
  /** Who closed the sheet meanwhile doesn't want it started any more. */
  isWanted: () => boolean;
  start: () => Promise<{ testId?: Id }>;
}

/** How the pupil stands with a test. */
export const askTest = async (token: string | undefined, testId: string) =>
  unlessRefused(await testApi.testInfo(token, testId));

/**
 * What the pupil sees may be old: another device may have begun the test since, or handed it in, and
 * a start would throw that away. So the server is asked first. Tells the state that it is in now, and
 * under which id it goes on if it is under way. Rejects while nobody knows. The player is to hear
 * `isBegun`: asked again at once, the server might still tell the old result.
 */
export const beginTest = async ({ testId, token, seen, isWanted, start }: Wish) => {
  const status = Number((await askTest(token, testId)).status);
  const isHandedIn = status === TestStatus.done && seen !== TestStatus.done;
  if (isHandedIn || status === TestStatus.marking) return { status, testId };
  if (!isWanted()) throw new Error('Unwanted');
  const started = status === TestStatus.doing ? undefined : await start();
  return {
    status: TestStatus.doing,
    testId: String(started?.testId ?? testId),
    isBegun: true,
  };
};
