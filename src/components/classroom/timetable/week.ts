import { type Id, isSameId } from '@/shared/ids';
import type { VirtualClassSchedule } from '@/store/classroom/types';
import type { Timetable, TimetablePeriod } from '@/store/digital-classroom/types';
import { asList } from '@/store/request/slice';

/** Monday first, as everywhere here. */
export const DAYS = [
  { key: 'Monday', label: 'T2', name: 'Thứ 2' },
  { key: 'Tuesday', label: 'T3', name: 'Thứ 3' },
  { key: 'Wednesday', label: 'T4', name: 'Thứ 4' },
  { key: 'Thursday', label: 'T5', name: 'Thứ 5' },
  { key: 'Friday', label: 'T6', name: 'Thứ 6' },
  { key: 'Saturday', label: 'T7', name: 'Thứ 7' },
  { key: 'Sunday', label: 'CN', name: 'Chủ nhật' },
] as const;

/** Place of a day in its week. */
export const dayIndex = (date: Date): number => (date.getDay() + 6) % 7;

/** Midnight of a day of the week that holds `date`. */
export const dayOfWeek = (date: Date, index: number): Date =>
  new Date(date.getFullYear(), date.getMonth(), date.getDate() - dayIndex(date) + index);

/** From Monday's midnight to the next one's, in Unix seconds. */
export const getWeekBounds = (time: number) => {
  const date = new Date(time * 1000);
  return {
    start: dayOfWeek(date, 0).getTime() / 1000,
    end: dayOfWeek(date, 7).getTime() / 1000,
  };
};

/** A period, with the virtual class that is held in it; or such a class that has none. */
export type TimetableEntry = Partial<TimetablePeriod> & { virtual?: VirtualClassSchedule };

export type MergedWeek = Record<string, TimetableEntry[] | undefined>;

/** One week out of the timetables of all the pupil's classes. The first of two equal periods stays. */
export const mergeTimetable = (
  { dataTimetable }: Timetable,
  classIds: readonly Id[],
  virtualClasses: readonly VirtualClassSchedule[],
): MergedWeek => {
  const merged: MergedWeek = {};
  for (const [classId, week] of Object.entries(dataTimetable ?? {})) {
    // Keys are texts, also where the other service counts its classes.
    if (!classIds.some(id => isSameId(id, classId))) continue;
    for (const [day, periods] of Object.entries(week ?? {})) {
      const entries = merged[day] ?? [];
      merged[day] = entries;
      for (const period of asList(periods)) {
        const isTaken = entries.some(
          ({ session, index }) => session === period.session && index === period.index,
        );
        if (!isTaken) entries.push({ ...period });
      }
    }
  }
  for (const virtual of virtualClasses) {
    const day = DAYS[dayIndex(new Date(virtual.startTime * 1000))]?.key ?? '';
    const entries = merged[day] ?? [];
    merged[day] = entries;
    const held = entries.find(
      ({ session, index }) => session === virtual.session && index === virtual.indexLesson,
    );
    if (held) held.virtual = virtual;
    else entries.push({ virtual });
  }
  return merged;
};

export const entriesOf = (
  entries: readonly TimetableEntry[] | undefined,
  session: number,
): TimetableEntry[] =>
  (entries ?? []).filter(entry => entry.session === session || entry.virtual?.session === session);
