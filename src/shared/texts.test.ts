import { getAvatarSource, getAvatarSourceV2 } from './account/avatar';
import { checkIsNullWithZero, roundNumber, roundNumberOne, roundNumberTwo } from './numbers';
import { getNumberProcess } from './statistics';
import { getBackroundSubject, getDisplaySubject } from './subjects/display';
import { getIconSubject } from './subjects/icons';
import { removeVietnameseDiacritics } from './text/diacritics';
import {
  convertCountdown,
  convertSeconds,
  convertTimeDMYHM,
  countDown,
  formatSecond,
  formatTime,
} from './time';

const DAY = 86_400;

test.each([
  [90 * 60, '01 giờ 30 phút 00 giây'],
  [5 * 60 + 7, '05 phút 07 giây'],
  [0, '00:00'],
  [-9, '00:00'],
  [Number.NaN, '00:00'],
  [2 * DAY + 3 * 3600, '02 ngày 03 giờ 00 phút 00 giây'],
  [123 * DAY, '123 ngày 00 giờ 00 phút 00 giây'],
])('%d seconds left read "%s"', (left, text) => {
  jest.useFakeTimers({ now: 1_700_000_000_000 });
  expect(countDown(1_700_000_000 + left)).toBe(text);
  jest.useRealTimers();
});

test.each([
  [convertSeconds, 59, '00:59'],
  [convertSeconds, 3600, '01:00:00'],
  [convertSeconds, 360_000, '100:00:00'],
  [convertSeconds, 0.5, '00:00'],
  [convertCountdown, 0, '00:00'],
  [convertCountdown, 3600, '01:00:00'],
  [convertCountdown, 360_000, '00:00:00'],
  [formatSecond, 90_061, '1 ngày 1 giờ'],
  [formatSecond, DAY, '1 ngày '],
  [formatSecond, '3600', '1 giờ '],
  [formatSecond, 3599, '59 phút 59 giây'],
  [formatSecond, 61, '1 phút 1 giây'],
  [formatSecond, undefined, '0 giây'],
  [roundNumberTwo, 2.345, 3],
  [roundNumberTwo, 3, 3],
  [roundNumberTwo, 0, 0],
  [roundNumberOne, '7.9', 7],
  [roundNumber, 1.005, 1.01],
  [checkIsNullWithZero, '', true],
  [checkIsNullWithZero, Number.NaN, false],
  [getAvatarSource, '//a.vn/1.png', 'https://a.vn/1.png'],
  [getAvatarSourceV2, '//a.vn/1.png', { uri: 'https://a.vn/1.png' }],
  [getAvatarSourceV2, 'http://a.vn/1.png', 'http://a.vn/1.png'],
  [getAvatarSourceV2, null, ''],
  [removeVietnameseDiacritics, 'Đề thi Toán, Ôn tập', 'De thi Toan, Ôn tap'],
  // Known to the colours, not to the names.
  [getDisplaySubject, 'TOANTHCS', 'Học'],
  [getBackroundSubject, 'TOANTHCS', '#7E96EC'],
  [getBackroundSubject, 'ANH', '#BA6BF9'],
  [getBackroundSubject, 'TOANTHCS2', '#2C9F99'],
  [getIconSubject, 'toanthcs2', require('@/asserts/images/Mock/math.png')],
  [getIconSubject, 'HOAHOC', require('@/asserts/images/Mock/HoaHoc.png')],
  [getIconSubject, 'KHXHTHCS', require('@/asserts/icon/subjects/icon_KHXH.png')],
  [getIconSubject, undefined, require('@/asserts/icon/icon_mission_new.png')],
] as [(value: never) => unknown, unknown, unknown][])(
  '%o of %j is %j',
  (convert, value, result) => {
    expect(convert(value as never)).toEqual(result);
  },
);

test('an instant is shown in the local time of the device', () => {
  const local = new Date(2025, 1, 3, 9, 5).getTime() / 1000;
  expect(convertTimeDMYHM(local)).toBe('09:05  03/02/2025');
  expect(formatTime(local, 'DD/MM/YYYY, HH:mm A')).toBe('03/02/2025, 09:05 AM');
  expect(formatTime(local + 12 * 3600, 'HH:mm A')).toBe('21:05 PM');
  expect(formatTime(undefined, 'HH:mm')).toBe('');
});

test('a statistic row joins its value and unit', () => {
  expect(getNumberProcess('Exactly', { accuracy: 87.6 })).toBe('87 %');
  expect(getNumberProcess('Speed', { speed: 0.5 })).toBe('30 Câu/phút');
  expect(getNumberProcess('NumTrue', {})).toBe('0 Câu');
  expect(getNumberProcess('TimeP', { timePractice: 61 })).toBe('1 phút 1 giây');
});
