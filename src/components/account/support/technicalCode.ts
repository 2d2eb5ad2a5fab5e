const MONTHS = 'ABCDEFGHIJKL';
const WEEKDAYS = 'ABCDEFG';

/** The code of a day: month, weekday from Sunday on, and two digits for the day of the month. */
export const technicalCodeOf = (date: Date): string =>
  `${MONTHS[date.getMonth()]}${WEEKDAYS[date.getDay()]}${String(date.getDate()).padStart(2, '0')}`;
