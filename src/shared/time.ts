import { trustedNow } from './trustedNow';

const SECOND = 1000;
const MINUTE = 60 * SECOND;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;

const two = (value: number) => String(value).padStart(2, '0');

/** Hours, minutes and seconds of a duration in seconds; the hours go on past a day. */
const clock = (duration: number) => ({
  hours: Math.floor(duration / 3600),
  minutes: Math.floor((duration % 3600) / 60),
  seconds: Math.floor(duration % 60),
});

/** Time left until an instant in Unix seconds, in words. */
export const countDown = (instant: number): string => {
  const left = instant * SECOND - trustedNow();
  if (!(left > 0)) return '00:00';
  const days = Math.floor(left / DAY);
  const { hours, minutes, seconds } = clock((left % DAY) / SECOND);
  const rest = `${two(minutes)} phút ${two(seconds)} giây`;
  if (days > 0) return `${two(days)} ngày ${two(hours)} giờ ${rest}`;
  return hours > 0 ? `${two(hours)} giờ ${rest}` : rest;
};

/** Start value for a screen that redraws itself every second. Public, unused here. */
export const countDownTime = (instant: number): number =>
  Math.max(0, Math.floor(instant - trustedNow() / SECOND));

const clockText = (duration: number, digits: (value: number) => string): string => {
  const { hours, minutes, seconds } = clock(duration);
  return (hours > 0 ? [hours, minutes, seconds] : [minutes, seconds]).map(digits).join(':');
};

/** "0:05", "12:30": what a sound or film has played. */
export const minuteText = (duration: number): string =>
  `${Math.floor(duration / 60)}:${two(Math.floor(duration % 60))}`;

/** A clock whose hours may need three digits. */
export const convertSeconds = (duration: number): string =>
  duration >= 1 ? clockText(duration, two) : '00:00';

/** The players' clock: two digits each, so that 100 hours read "00:00:00". */
export const convertCountdown = (duration: number): string =>
  clockText(duration, value => two(value).slice(-2));

const parts = (date: Date | string | number) => {
  const local = new Date(date);
  return {
    hour: two(local.getHours()),
    minute: two(local.getMinutes()),
    day: two(local.getDate()),
    month: two(local.getMonth() + 1),
    year: String(local.getFullYear()),
  };
};

/** An instant in Unix seconds. */
export const convertTimeDMYHM = (instant: number): string => {
  const { hour, minute, day, month, year } = parts(instant * SECOND);
  return `${hour}:${minute}  ${day}/${month}/${year}`;
};

/** Whether it tells a time: some services write theirs as texts. */
export const isInstant = (instant: number | string | null | undefined): boolean =>
  instant != null && instant !== '' && Number.isFinite(Number(instant));

/** The same as exams write it; empty for a time that is none. */
export const convertTimeDMY = (instant: number): string =>
  isInstant(instant) ? convertTimeDMYHM(instant).replace('  ', ' ') : '';

/**
 * An instant in Unix seconds by a pattern of YYYY, MM, DD, HH, mm and A, such as "DD/MM/YYYY, HH:mm".
 * Empty for a time that is none.
 */
export const formatTime = (instant: number | undefined, pattern: string): string => {
  if (!isInstant(instant)) return '';
  const { year, month, day, hour, minute } = parts(Number(instant) * SECOND);
  const texts: Record<string, string> = {
    YYYY: year,
    MM: month,
    DD: day,
    HH: hour,
    mm: minute,
    A: Number(hour) < 12 ? 'AM' : 'PM',
  };
  return pattern.replace(/YYYY|MM|DD|HH|mm|A/g, key => texts[key] ?? key);
};

export const convertTime = (date: Date | string | number): string => {
  const { hour, minute } = parts(date);
  return `${hour} : ${minute}`;
};

export const convertDateAndYear = (date: Date | string | number): string => {
  const { day, month, year } = parts(date);
  return `${day}-${month}-${year.padStart(4, '0')}`;
};

const UNITS = [
  [86_400, 'ngày'],
  [3600, 'giờ'],
  [60, 'phút'],
  [1, 'giây'],
] as const;

/** The two largest units of a duration. A first one that stands alone keeps its blank. */
export const formatSecond = (duration: number | string | null | undefined): string => {
  const total = Math.max(0, Number.parseInt(String(duration), 10) || 0);
  const largest = UNITS.findIndex(([size]) => total >= size);
  const unit = UNITS[largest];
  const next = UNITS[largest + 1];
  if (!unit || !next) return `${total} giây`;
  const rest = Math.floor((total % unit[0]) / next[0]);
  return `${Math.floor(total / unit[0])} ${unit[1]} ${rest > 0 ? `${rest} ${next[1]}` : ''}`;
};

/** Kept for screens that announce themselves: the root navigator records the views. */
export const trackScreen = (_name: string): void => {};

export const delay = (milliseconds = 3000): Promise<void> =>
  new Promise(resolve => setTimeout(resolve, milliseconds));
