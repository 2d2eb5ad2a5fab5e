import { trustedNow } from '@/shared/trustedNow';

/** Seconds of each unit, and from how many of it on it is used. */
const UNITS = [
  ['year', 31_536_000],
  ['month', 2_592_000],
  ['day', 86_400],
  ['hour', 3_600],
  ['minute', 60],
] as const;

/** How long ago an instant in Unix seconds was, in English as in the web app. */
export const timeAgo = (instant: number | string): string => {
  const passed = trustedNow() / 1000 - Number(instant);
  if (Number.isNaN(passed)) return '';
  for (const [unit, seconds] of UNITS) {
    const count = Math.floor(passed / seconds);
    if (count > 1) return `${count} ${unit}s ago`;
    if (count === 1) return `${unit === 'hour' ? 'an' : 'a'} ${unit} ago`;
  }
  return 'a few seconds ago';
};
