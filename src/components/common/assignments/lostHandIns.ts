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
