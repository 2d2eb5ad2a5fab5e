import { useRef } from 'react';
import { useLoaded } from '@/shared/hooks/useLoaded';
import { getInformation } from '@/store/digital-classroom/slice';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { awaitRequest } from '@/store/request/awaitRequest';

/**
 * The detail of this very course. The store holds one course at a time, so that a lesson's new state
 * shows on every screen; whatever it holds of another one is kept from this one's screen.
 * `isRenewed`: ask for it on opening, held or not.
 */
export const useCourse = (id: string, isRenewed = false) => {
  const dispatch = useAppDispatch();
  const held = useAppSelector(({ digitalReducer: { infor } }) =>
    infor?._id === id ? infor : undefined,
  );
  // A late reply for a course that was left takes the place: this screen goes on with what it had.
  const last = useRef(held);
  if (held) last.current = held;
  const course = last.current?._id === id ? last.current : undefined;
  const { isBusy, reload } = useLoaded(id, async () => {
    if (!course || isRenewed) await awaitRequest(dispatch, getInformation, { id });
  });
  return { course, isWaiting: !course && isBusy, reload };
};
