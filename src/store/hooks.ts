import type { Dispatch, UnknownAction } from '@reduxjs/toolkit';
import { useCallback, useEffect, useRef } from 'react';
import { useDispatch, useSelector, useStore } from 'react-redux';
import type { RootState } from './registry';

export const useAppSelector = useSelector.withTypes<RootState>();
export const useAppDispatch = useDispatch.withTypes<Dispatch<UnknownAction>>();
/**
 * Reads the newest token of the pupil who opened the screen. It is renewed now and then, but answers
 * stay with their pupil, also when the session has ended.
 */
export const useSenderToken = () => {
  const token = useAppSelector(state => state.auth.token);
  const newest = useRef(token);
  useEffect(() => {
    if (token) newest.current = token;
  }, [token]);
  return useCallback(() => newest.current, []);
};
export const useAppStore = useStore as () => {
  getState: () => RootState;
  dispatch: Dispatch<UnknownAction>;
  subscribe: (listener: () => void) => () => void;
};
