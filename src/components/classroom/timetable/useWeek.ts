import type { Dispatch } from '@reduxjs/toolkit';
import { useMemo, useState } from 'react';
import { useAfterAbsence } from '@/shared/hooks/useAfterAbsence';
import { useToday } from '@/shared/hooks/useEverySecond';
import { useLoaded } from '@/shared/hooks/useLoaded';
import { trustedNow } from '@/shared/trustedNow';
import type { StudentClass } from '@/store/account/types';
import { fetchViatualClassRoomAction } from '@/store/classroom/slice';
import { apiGetTimetable, NO_CONTENT } from '@/store/digital-classroom/slice';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { awaitRequest } from '@/store/request/awaitRequest';
import { asList } from '@/store/request/slice';
import { fetchClassStudentAction } from '@/store/user/slice';
import { dayIndex, getWeekBounds, mergeTimetable } from './week';

const DAY = 86_400;
const WEEK = 7 * DAY;
/** Seconds. Whoever comes back has turned to a week within them only since. */
const JUST_NOW = 60;
const now = () => Math.floor(trustedNow() / 1000);

/** Two watchers serve this request: it has failed only when both have. */
const askClasses = (dispatch: Dispatch) =>
  new Promise<StudentClass[]>((resolve, fail) => {
    let open = 2;
    const reject = (error: unknown) => {
      open -= 1;
      if (open === 0) fail(error);
    };
    dispatch(fetchClassStudentAction({ resolve, reject }));
  });

interface Occasion {
  time: number;
  /** When the pupil chose this week by hand. */
  turnedAt?: number;
}

/** The pupil's week: what is taught when, and the day that is looked at. */
export const useWeek = () => {
  const dispatch = useAppDispatch();
  // Each is asked for, also twice in a second: the first time the token may have lapsed.
  const [occasion, setOccasion] = useState<Occasion>(() => ({ time: now() }));
  const { time, turnedAt = 0 } = occasion;
  const { start, end } = getWeekBounds(time);
  const key = String(start);

  const classes = useLoaded('classes', async () => asList(await askClasses(dispatch)), occasion);
  // The later reply counts, and the slice has it. One without classes leaves the week as it stands.
  const latest = useAppSelector(({ user }) => user.classStudent);
  const attended = latest.length > 0 ? latest : classes.data;
  const virtual = useLoaded(
    key,
    async () => {
      const week = { start, end: end - DAY };
      const { data } = await awaitRequest(dispatch, fetchViatualClassRoomAction, week);
      return asList(data?.listSchedule).filter(
        ({ startTime }) => startTime >= start && startTime < end,
      );
    },
    occasion,
  );
  const timetable = useLoaded(
    key,
    async () => {
      // Null or an empty reply: the school has none, or none for this week.
      const reply = await awaitRequest(dispatch, apiGetTimetable, { timeUsing: time }).catch(
        reason => {
          if (reason !== NO_CONTENT) throw reason;
          return { dataTimetable: null };
        },
      );
      if (reply.dataTimetable === undefined) throw new Error('No timetable');
      return reply;
    },
    occasion,
  );

  const merged = useMemo(
    () =>
      timetable.data &&
      mergeTimetable(
        timetable.data,
        (attended ?? []).map(({ classId }) => classId),
        virtual.data ?? [],
      ),
    [timetable.data, attended, virtual.data],
  );

  const today = now() >= start && now() < end ? dayIndex(new Date(now() * 1000)) : undefined;
  // A day chosen by hand holds until the next reply lands.
  const [picked, pick] = useState<{ day: number; replies: unknown[] }>();
  const replies = [timetable.data, classes.data, virtual.data, key];
  const isHeld = picked?.replies.every((reply, place) => reply === replies[place]);
  const showNow = () => {
    pick(undefined);
    setOccasion({ time: now() });
  };
  useAfterAbsence(() => {
    if (now() - turnedAt < JUST_NOW) setOccasion({ ...occasion });
    else showNow();
  });
  // A day also begins where nobody has left the app.
  const midnight = useToday();
  const [shownOn, setShownOn] = useState(midnight);
  if (shownOn !== midnight) {
    setShownOn(midnight);
    // A week that was chosen by hand stays.
    if (shownOn >= start * 1000 && shownOn < end * 1000) showNow();
  }

  return {
    start,
    merged,
    today,
    day: picked && isHeld ? picked.day : (today ?? 0),
    pick: (day: number) => pick({ day, replies }),
    isLoading: timetable.isBusy || classes.state === 'waiting',
    /** Nobody can tell what is taught: without the classes no timetable is the pupil's. */
    hasFailed: timetable.state === 'failed' || classes.state === 'failed',
    /** There while nobody can tell what is held online. */
    reloadVirtual: virtual.state === 'failed' ? virtual.reload : undefined,
    moveBy: (weeks: number) => setOccasion({ time: time + weeks * WEEK, turnedAt: now() }),
    showNow,
    reload: () => {
      classes.reload();
      virtual.reload();
      timetable.reload();
    },
  };
};
