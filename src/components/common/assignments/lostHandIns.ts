import type { ApiResponse } from '@/store/request/types';
import { submitProblem } from '@/store/school-online/submitProblem';

/**
 * By pupil and homework: what may have reached the server, though its reply never came. The pupil may have
 * changed the work since, also after leaving it, or another device was quicker.
 */
const lost = new Map<string, Set<string>>();

export const EARLIER =
  'Bài của bạn đã được nộp ở lần gửi trước. Những thay đổi sau đó có thể chưa được gửi.';

export const lostHandIns = {
  add: (key: string, content: string) => lost.set(key, new Set(lost.get(key)).add(content)),
  /** Whether work that turns out to be in already can only be this. */
  hasOnly: (key: string, content: string): boolean => {
    const sent = lost.get(key);
    return sent?.size === 1 && sent.has(content);
  },
  forget: (key: string) => lost.delete(key),
};

/**
 * Sends homework with this content, for `useHandIn`. Once that is in, `isWhole` tells whether it has all of
 * it: else the pupil hears `EARLIER`.
 */
export const handInOf = (key: string, content: string) => {
  let isAccepted = false;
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
    isWhole: (): boolean => {
      const isWhole = isAccepted || lostHandIns.hasOnly(key, content);
      lostHandIns.forget(key);
      return isWhole;
    },
  };
};
