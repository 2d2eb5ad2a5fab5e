import { useEffect, useState } from 'react';
import { useSteady } from '@/shared/hooks/useSteady';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { getExamList } from '@/store/school-exam/slice';

/**
 * The pupil's school exams. The tab and the full list show the same ones, so a load of either
 * renews both.
 */
export const useExamList = () => {
  const dispatch = useAppDispatch();
  // Not by the token: it is renewed now and then, and the list would vanish from under a finger.
  const pupil = useAppSelector(({ auth, user }) => auth.token && user.userJwt?.userId);
  const { loading, data, message } = useAppSelector(({ examSchool }) => examSchool.exam);
  const [hasAsked, setAsked] = useState(false);

  const reload = useSteady(() => void dispatch(getExamList({})));
  useEffect(() => {
    if (!pupil) return;
    reload();
    setAsked(true);
  }, [pupil, reload]);
  return { isLoading: loading || !hasAsked, data, message, reload };
};
