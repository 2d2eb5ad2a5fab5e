import { writeClipboard } from '@/platform/clipboard';

/** Whether there was a text to copy. */
export const copyToClipboard = (value: unknown): boolean => {
  if (typeof value !== 'string') return false;
  writeClipboard(value).catch(() => {});
  return true;
};
