import type { StudyActivityLog } from '@/store/account/types';

export const DAYS = 369;
const THURSDAY = 4;

/** By the calendar, not by hours: a day may have 23 of them. */
const shiftDate = (date: Date, days: number) =>
  new Date(date.getFullYear(), date.getMonth(), date.getDate() - days);

const two = (number: number) => String(number).padStart(2, '0');

/** The Thursday of this week, which begins on a Sunday. */
export const endOfMap = (today: Date): Date => shiftDate(today, today.getDay() - THURSDAY);

/** The day of a square, the oldest first. */
export const dayAt = (end: Date, index: number): Date => shiftDate(end, DAYS - 1 - index);

/** As the services write a day. */
export const dayText = (date: Date): string =>
  `${two(date.getDate())}/${two(date.getMonth() + 1)}/${date.getFullYear()}`;

/** The same for a day with other separators or without leading zeros; empty for no day. */
const normalDay = (text: string) => {
  const [, day, month, year] = /^(\d{1,2})[-/.](\d{1,2})[-/.](\d{4})$/.exec(text) ?? [];
  return year ? `${two(Number(day))}/${two(Number(month))}/${year}` : '';
};

const SHADES = 4;

/** For each day how much was practised, from 0 to 4, beside the busiest day. */
export const shadesOf = (logs: StudyActivityLog['scoreLogs'], end: Date): number[] => {
  const times = new Map(
    logs.map(({ dateTime, totalDurationDoing }) => [
      normalDay(String(dateTime)),
      Number(totalDurationDoing) || 0,
    ]),
  );
  const most = Math.max(...times.values(), 1);
  return Array.from({ length: DAYS }, (_, index) =>
    Math.ceil(((times.get(dayText(dayAt(end, index))) ?? 0) / most) * SHADES),
  );
};

/** Where each month begins: its first square, and "T1" to "T12". */
export const monthsOf = (end: Date) =>
  Array.from({ length: DAYS }, (_, index) => dayAt(end, index)).flatMap((date, index) =>
    date.getDate() === 1 ? [{ index, label: `T${date.getMonth() + 1}` }] : [],
  );
