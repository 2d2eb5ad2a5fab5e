import { useEffect, useLayoutEffect, useMemo, useRef, useState } from 'react';
import { useAfterAbsence } from '@/shared/hooks/useAfterAbsence';
import { useByClock } from '@/shared/hooks/useEverySecond';
import { useOnReturn } from '@/shared/hooks/useOnReturn';
import { useSteady } from '@/shared/hooks/useSteady';
import { trustedNow } from '@/shared/trustedNow';
import {
  fetchRecentsOnlineFromCourseidAction,
  fetchRoomOnlineFromCourseidAction,
} from '@/store/classroom/slice';
import type { OnlineClassSchedule } from '@/store/classroom/types';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { awaitRequest } from '@/store/request/awaitRequest';

const ON_NOW = 1;
const LEAST_WAIT = 2_000;
/** A short list is at its end as soon as it is drawn: without a limit it would ask for ever. */
const MOST_FAILURES = 3;

/** The lessons of a class, page by page, and its recent ones. */
export const useLessons = (classId: string) => {
  const dispatch = useAppDispatch();
  const { scheduleList, recents, isLoadingClassRoom, loadingMore, notMoreData } = useAppSelector(
    state => state.classOnlineReducer,
  );
  const page = useRef(0);
  const [failures, setFailures] = useState(0);
  const [isEarly, setEarly] = useState(true);
  const [askedAt, setAskedAt] = useState(0);

  const load = useSteady((next: number) => {
    page.current = next;
    if (next === 0) setAskedAt(trustedNow());
    const payload = { classId, isLoadingClassRoom: next === 0 };
    dispatch(fetchRoomOnlineFromCourseidAction({ ...payload, page: next }));
    dispatch(fetchRecentsOnlineFromCourseidAction(payload));
  });
  // Before anything is painted: the store still holds the class that was open before.
  useLayoutEffect(() => load(0), [load]);
  useEffect(() => {
    const timer = setTimeout(() => setEarly(false), LEAST_WAIT);
    return () => clearTimeout(timer);
  }, []);

  const isEmpty = scheduleList.length === 0 && !loadingMore;
  // A further page that fails takes the others with it: they are asked for once more.
  useEffect(() => {
    if (loadingMore || page.current === 0) return;
    setFailures(count => (isEmpty ? count + 1 : 0));
    if (isEmpty) load(0);
  }, [isEmpty, loadingMore, load]);
  useOnReturn(() => {
    if (isEmpty) load(0);
  });
  useAfterAbsence(() => {
    const now = trustedNow();
    const payload = { classId, isLoadingClassRoom: false };
    const pages = page.current + 1;
    awaitRequest(dispatch, fetchRoomOnlineFromCourseidAction, { ...payload, pages }).then(
      () => {
        setAskedAt(now);
        dispatch(fetchRecentsOnlineFromCourseidAction(payload));
      },
      // What was shown is better than nothing.
      () => {},
    );
  });

  // The server has told which lesson is on, but not when the next one begins.
  const hasBegun = ({ scheduleStatus, start_time: start }: OnlineClassSchedule) =>
    !scheduleStatus && start * 1000 > askedAt && start * 1000 <= trustedNow();
  const begun = useByClock(() => scheduleList.filter(hasBegun).length);
  // biome-ignore lint/correctness/useExhaustiveDependencies: their number tells when to look again.
  const lessons = useMemo(
    () => scheduleList.map(one => (hasBegun(one) ? { ...one, scheduleStatus: ON_NOW } : one)),
    [scheduleList, begun],
  );

  /** One page at a time: the newest request alone is answered. */
  const loadNext = () => {
    if (!notMoreData && !loadingMore && scheduleList.length > 0) load(page.current + 1);
  };
  const isStuck = failures >= MOST_FAILURES;
  return {
    scheduleList: lessons,
    recents,
    isLoading: isEarly || isLoadingClassRoom,
    loadingMore,
    reload: () => load(0),
    loadMore: isStuck ? undefined : loadNext,
    /** There once the end of the list asks no more by itself. */
    tryAgain: isStuck
      ? () => {
          setFailures(0);
          loadNext();
        }
      : undefined,
  };
};
