import type { Reducer, UnknownAction } from '@reduxjs/toolkit';
import type { RootKey, RootState } from '@/store/registry';

/**
 * What belongs to the device, and answers that may still have to be sent: they know their pupil.
 * All else is empty for whoever signs in next, so that nobody is greeted by another one's courses.
 */
const KEPT: readonly RootKey[] = [
  'auth',
  'audio',
  'colorModeReducer',
  'examPlaying',
  'assigmentPlaying',
];

const userOf = (state: RootState | undefined) => state?.user.userJwt?.userId;

export const emptyForNextPupil =
  (reducer: Reducer<RootState>): Reducer<RootState> =>
  (state: RootState | undefined, action: UnknownAction) => {
    const next = reducer(state, action);
    // At the sign-in too: a reply for the last pupil may have come after the sign-out.
    if (userOf(next) === userOf(state)) return next;
    const empty = reducer(undefined, { type: 'session/nextPupil' });
    const kept = Object.fromEntries(
      Object.entries(next).filter(([key]) => KEPT.includes(key as RootKey)),
    );
    return { ...empty, ...kept, user: { ...empty.user, userJwt: next.user.userJwt } };
  };
