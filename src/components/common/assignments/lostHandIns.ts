import type { ApiResponse } from '@/store/request/types';
import { submitProblem } from '@/store/school-online/submitProblem';

/**
 * By pupil and homework: what may have reached the server, though its reply never came. The pupil may have
 * changed the work since, also after leaving it, or another device was quicker.
 */
const lost = new Map<string, Set<string>>();

export const EARLIER =
  'Bài của bạn đã được nộp từ lần trước. Những chỗ bạn sửa sau đó có thể chưa được gửi. Nếu cần, bạn hãy báo thầy cô.';

export const lostHandIns = {
  add: (key: string, content: string) => lost.set(key, new Set(lost.get(key)).add(content)),
  /** Whether work that turns out to be in already can only be this. */
  hasOnly: (key: string, content: string): boolean => {
    const sent = lost.get(key);
    return sent?.size === 1 && sent.has(content);
  },
  /** Whether this run of the app has sent it before, with or without a reply. */
  has: (key: string) => lost.has(key),
  /** The server has it. That it was sent stays known: a later answer is no part of it. */
  forget: (key: string) => lost.set(key, new Set()),
};

/** The device lists them as they were given, a file perhaps as they are asked. */
const contentOf = (answers: readonly object[]) =>
  answers
    .map(answer => JSON.stringify(answer))
    .sort()
    .join();

/**
 * The time has ended, and when "Nộp bài" was pressed the file held these answers: the service may have closed
 * the homework by itself, without those that came in since.
 */
export const noteEnd = (key: string, stored: readonly object[]): void => {
  if (!lostHandIns.has(key)) lostHandIns.add(key, contentOf(stored));
};

/**
 * Sends homework with these answers, for `useHandIn`. Once that is in, `isWhole` tells whether it has all of
 * them: else the pupil hears `EARLIER`.
 */
export const handInOf = (key: string, answers: readonly object[]) => {
  let isAccepted = false;
  const content = contentOf(answers);
  const onLost = () => void lostHandIns.add(key, content);
  return {
    async send<Reply extends Partial<ApiResponse>>(submit: (onLost: () => void) => Promise<Reply>) {
      const reply = await submit(onLost).catch(reason => {
        onLost();
        throw reason;
      });
      isAccepted = !submitProblem(reply);
      // Nonsense is no refusal.
      if (reply?.status === undefined) onLost();
      return reply;
    },
    isWhole: (isTimeOver: boolean): boolean => {
      // Then a service may close homework by itself, with all that was stored.
      const isClosed = isTimeOver && !lostHandIns.has(key);
      const isWhole = isAccepted || isClosed || lostHandIns.hasOnly(key, content);
      lostHandIns.forget(key);
      return isWhole;
    },
  };
};
