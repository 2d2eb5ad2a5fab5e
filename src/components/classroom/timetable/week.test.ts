/*
 * Checks the week arithmetic and the merging of several class timetables with virtual classes, on
 * a fixed week in January 2025.
 */
import type { VirtualClassSchedule } from '@/store/classroom/types';
import { DAYS, dayIndex, entriesOf, getWeekBounds, mergeTimetable } from './week';

/**
 * Local time in seconds; month 0 is January, and the 13th is a Monday.
 */
const at = (day: number, hour = 0) => new Date(2025, 0, day, hour).getTime() / 1000;
const MONDAY = at(13);

test.each([
  ['Monday midnight', MONDAY, 0],
  ['Wednesday afternoon', at(15, 15), 2],
  ['Sunday evening', at(19, 23), 6],
])('%s belongs to the week of its Monday', (_name, time, index) => {
  expect(getWeekBounds(time)).toEqual({ start: MONDAY, end: MONDAY + 604_800 });
  expect(dayIndex(new Date(time * 1000))).toBe(index);
});

const period = (session: number, index: number, classSubjectName: string) => ({
  session,
  index,
  classSubjectName,
  classSubjectId: classSubjectName,
});
const virtual = (scheduleId: string, startTime: number, session: number, indexLesson: number) =>
  ({ scheduleId, startTime, session, indexLesson }) as VirtualClassSchedule;

/**
 * Classes `a` and `b` clash on Tuesday in session 0, period 2, and `stranger` is a class the pupil
 * does not attend.
 */
const timetable = {
  dataTimetable: {
    a: { Tuesday: [period(0, 2, 'Toán')], Wednesday: [period(0, 1, 'Văn')] },
    b: { Tuesday: [period(0, 2, 'Anh'), period(1, 2, 'Lí')] },
    stranger: { Thursday: [period(0, 1, 'Sử')] },
  },
};

test('the classes of a pupil make one week, and virtual classes find their periods', () => {
  const week = mergeTimetable(
    timetable,
    ['a', 'b'],
    [
      virtual('first', at(14, 8), 0, 2),
      virtual('later', at(14, 8), 0, 2),
      virtual('beside', at(15, 19), 2, 1),
      virtual('alone', at(16, 8), 0, 1),
    ],
  );
  expect(Object.keys(week)).toEqual(['Tuesday', 'Wednesday', 'Thursday']);
  // In the clash the class listed first keeps the period, so "Toán" stays and "Anh" goes. Of two
  // virtual classes for one period the later in the list wins.
  expect(week.Tuesday).toMatchObject([
    { classSubjectName: 'Toán', virtual: { scheduleId: 'later' } },
    { classSubjectName: 'Lí' },
  ]);
  // A virtual class without a matching period becomes an entry of its own, with no index.
  expect(entriesOf(week.Wednesday, 2)).toEqual([
    { virtual: expect.objectContaining({ scheduleId: 'beside' }) },
  ]);
  // Thursday exists only through the virtual class; the stranger's "Sử" is left out.
  expect(week.Thursday).toMatchObject([{ virtual: { scheduleId: 'alone' } }]);
  expect(entriesOf(week[DAYS[6].key], 0)).toEqual([]);
  // The reply lies in the store.
  expect(timetable.dataTimetable.a.Tuesday).toEqual([period(0, 2, 'Toán')]);
});
