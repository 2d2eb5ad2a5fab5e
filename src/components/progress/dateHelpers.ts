const dateOf = (seconds: number) => new Date(seconds * 1000);
const two = (number: number) => `0${number}`.slice(-2);

const getDay = (seconds: number) => dateOf(seconds).getDate();
const getMonth = (seconds: number) => dateOf(seconds).getMonth() + 1;
const getFullYear = (seconds: number) => dateOf(seconds).getFullYear();

const written = (seconds: number, separator: string, year: string | number) =>
  [two(getDay(seconds)), two(getMonth(seconds)), year].join(separator);
const formatDateYMD = (seconds: number, separator = '/') =>
  written(seconds, separator, getFullYear(seconds));

/** All take Unix seconds and go by the device's time zone. */
export const dateHelpers = {
  getDay,
  getMonth,
  /** Counts from 1900. */
  getYear: (seconds: number) => getFullYear(seconds) - 1900,
  getFullYear,
  formatDateYMD,
  formatDateHMYMD: (seconds: number, separator = '/') => {
    const date = dateOf(seconds);
    return `${date.getHours()}:${date.getMinutes()} ${formatDateYMD(seconds, separator)}`;
  },
  formatDateYmd: (seconds: number, separator = '/') =>
    written(seconds, separator, String(getFullYear(seconds)).slice(-2)),
  sortAsc: (one: number, other: number) => one - other,
  sortDesc: (one: number, other: number) => other - one,
  /** Beside the hours stand all minutes, not those past the hour. */
  formatSecondToDay: (duration: number) => {
    const minutes = Math.floor(duration / 60);
    return `${Math.floor(minutes / 60)}h ${minutes} phút`;
  },
};
