import { textConvert } from './chart/textConvert';
import { dateHelpers } from './dateHelpers';
import { DAYS, dayAt, dayText, endOfMap, monthsOf, shadesOf } from './diary/calendar';
import {
  getChangePower,
  getMateryStyleByMatery,
  getMateryVisible,
  twoDecimals,
} from './mastery/bands';

/** The squares that have a text over them. */
const over = (score: unknown) =>
  Array.from({ length: 10 }, (_, place) => [place + 1, getMateryVisible(score, place + 1)]).filter(
    ([, text]) => text,
  );

test.each([
  [undefined, 0, '#5C99D6', [[1, '0']]],
  [-3, 5, '#5498D2', []],
  [
    30,
    20,
    '#1C65A0',
    [
      [3, '30'],
      [4, '30'],
    ],
  ],
  [47.2, 50, '#1C65A0', [[5, '48']]],
  [79.9, 80, '#1f4c7a', [[8, '80']]],
  [100, 100, '#103758', [[10, '100']]],
  [101, 0, '#103758', []],
])('mastery of %s', (score, fill, mark, texts) => {
  expect([
    getChangePower(score),
    getMateryStyleByMatery(score).backgroundColor,
    over(score),
  ]).toEqual([fill, mark, texts]);
});

test.each([
  ['Phân số', 'Phân số'],
  ['Các số đến 100 000', 'Các số đến 100...'],
  ['Số tự nhiên và các phép tính', 'Số tự nhiên và...'],
  ['Hình học phẳng lớp 9', 'Hình học phẳng...'],
  ['Khôngcódấucáchnào', 'Khôngcódấucáchn...'],
  [undefined, ''],
])('a topic called "%s" is labelled "%s"', (name, label) => {
  expect(textConvert(name, 15)).toBe(label);
});

test.each([
  [new Date(2024, 2, 4), '07/03/2024'],
  [new Date(2024, 2, 7), '07/03/2024'],
  [new Date(2024, 2, 8), '07/03/2024'],
])('on %s the map ends on a Thursday', (today, last) => {
  const end = endOfMap(today);
  expect(dayText(dayAt(end, DAYS - 1))).toBe(last);
  // A whole number of weeks before it: each column begins on a Sunday.
  expect(dayAt(end, 0).getDay()).toBe(0);
  expect(monthsOf(end).map(({ label }) => label)).toHaveLength(12);
});

test('a day is shaded by its time, however it is written', () => {
  const end = endOfMap(new Date(2024, 2, 7));
  const day = (dateTime: string, totalDurationDoing: number) => ({
    dateTime,
    totalDurationDoing,
    totalQuestion: 1,
    totalSkip: 0,
    totalCorrects: 1,
    totalIncorrects: 0,
  });
  const shades = shadesOf([day('07/03/2024', 100), day('6/3/2024', 20), day('hôm qua', 9)], end);
  expect(shades.slice(-3)).toEqual([0, 1, 4]);
});

test('times are written as the history shows them', () => {
  const seconds = new Date(2024, 2, 1, 9, 5).getTime() / 1000;
  expect([
    dateHelpers.getDay(seconds),
    dateHelpers.getMonth(seconds),
    dateHelpers.getYear(seconds),
    dateHelpers.formatDateYMD(seconds, '-'),
    dateHelpers.formatDateHMYMD(seconds),
    dateHelpers.formatDateYmd(seconds),
    dateHelpers.formatSecondToDay(3_700),
    twoDecimals(83.456),
    twoDecimals(undefined),
  ]).toEqual([1, 3, 124, '01-03-2024', '9:5 01/03/2024', '01/03/24', '1h 61 phút', 83.46, 0]);
});
