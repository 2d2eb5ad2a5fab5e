import { useCallback, useEffect } from 'react';
import { hideLaunchScreen } from '@/platform/launch-screen';
import { useAppDispatch, useAppSelector, useAppStore } from '@/store/hooks';
import { getListSubjectStartAction } from '@/store/practice/slice';
import { getDataFeatureAction } from '@/store/user/slice';

/** Asks for the pupil's subjects and their school's logo, again with each new token. */
export const useHomeData = () => {
  const dispatch = useAppDispatch();
  const store = useAppStore();
  const token = useAppSelector(state => state.auth.token);

  const load = useCallback(() => {
    const { userJwt } = store.getState().user;
    if (!userJwt) return;
    dispatch(getListSubjectStartAction({ GradeId: userJwt.gradeId }));
    dispatch(getDataFeatureAction({}));
  }, [dispatch, store]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: a new token may bring a new grade.
  useEffect(() => {
    hideLaunchScreen();
    load();
  }, [load, token]);

  return { token, load };
};
