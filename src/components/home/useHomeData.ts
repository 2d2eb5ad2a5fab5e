import { useCallback, useEffect } from 'react';
import { hideLaunchScreen } from '@/platform/launch-screen';
import { tryReadClaims } from '@/shared/account/claims';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { getListSubjectStartAction } from '@/store/practice/slice';
import { getDataFeatureAction, setProfileUserAction } from '@/store/user/slice';

/** Tells the store who is signed in and asks for their subjects and logo, again with each new token. */
export const useHomeData = () => {
  const dispatch = useAppDispatch();
  const token = useAppSelector(state => state.auth.token);

  const load = useCallback(() => {
    const claims = tryReadClaims(token);
    if (!claims) return;
    dispatch(setProfileUserAction(claims));
    dispatch(getListSubjectStartAction({ GradeId: claims.GradeId, token }));
    dispatch(getDataFeatureAction({ token }));
  }, [dispatch, token]);

  useEffect(() => {
    hideLaunchScreen();
    load();
  }, [load]);

  return { token, load };
};
