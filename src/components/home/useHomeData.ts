import { useCallback, useEffect } from 'react';
import { hideLaunchScreen } from '@/platform/launch-screen';
import { useAppDispatch, useAppSelector, useAppStore } from '@/store/hooks';
import { getListSubjectStartAction } from '@/store/practice/slice';
import { getDataFeatureAction } from '@/store/user/slice';

/** Asks for the pupil's subjects and their school's logo, again for another pupil or grade. */
export const useHomeData = () => {
  const dispatch = useAppDispatch();
  const store = useAppStore();
  const token = useAppSelector(state => state.auth.token);
  const pupil = useAppSelector(({ user }) => `${user.userJwt?.userId} ${user.userJwt?.gradeId}`);

  const load = useCallback(() => {
    const { userJwt } = store.getState().user;
    if (!userJwt) return;
    dispatch(getListSubjectStartAction({ GradeId: userJwt.gradeId }));
    dispatch(getDataFeatureAction({}));
  }, [dispatch, store]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: what it loads is of this pupil.
  useEffect(() => {
    hideLaunchScreen();
    load();
  }, [load, pupil]);

  return { token, load };
};
