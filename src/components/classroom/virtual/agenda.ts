import type { VirtualClassSchedule, VirtualClassWeek } from '@/store/classroom/types';
import { asList } from '@/store/request/slice';

/** Moves by whole days; the time of day stays, also across a change to summer time. */
export const movedBy = (date: Date, days: number): Date => {
  const moved = new Date(date);
  moved.setDate(moved.getDate() + days);
  return moved;
};

/** Monday to Sunday around a date, both with its time of day. */
export const weekAround = (date: Date) => {
  const start = movedBy(date, -((date.getDay() + 6) % 7));
  return { start, end: movedBy(start, 6) };
};

export const isSameDay = (one: Date, other: Date): boolean =>
  one.toDateString() === other.toDateString();

export interface AgendaDay {
  date: Date;
  classes: VirtualClassSchedule[];
}

/** A day for each date of the list, and the one before. Of two equal periods the first stays. */
export const agendaOf = ({
  listSchedule,
  startTime,
  endTime = 0,
}: Partial<VirtualClassWeek>): AgendaDay[] => {
  // Without its start the list would begin in 1970.
  if (listSchedule === undefined || !startTime) return [];
  const all = asList(listSchedule);
  const days: AgendaDay[] = [];
  const end = new Date(endTime * 1000);
  for (let date = movedBy(new Date(startTime * 1000), -1); date <= end; date = movedBy(date, 1)) {
    const ofDay = all.filter(one => isSameDay(new Date(one.startTime * 1000), date));
    const classes = ofDay.filter(
      ({ indexLesson }, place) =>
        ofDay.findIndex(other => other.indexLesson === indexLesson) === place,
    );
    days.push({ date, classes });
  }
  return days;
};
