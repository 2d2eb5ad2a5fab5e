import { useState } from 'react';
import { useLoaded } from '@/shared/hooks/useLoaded';
import { getClassDigitalRequest, getCourseById } from '@/store/digital-classroom/slice';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { awaitRequest } from '@/store/request/awaitRequest';
import { asList } from '@/store/request/slice';

/** The courses of the chosen subject. Until one was chosen, all that the classroom has loaded. */
export const useSubjectCourses = () => {
  const dispatch = useAppDispatch();
  const assigned = useAppSelector(state => state.digitalReducer.classDigital);
  const [code, setCode] = useState<string>();
  // Whoever came here by a link has been to no classroom screen.
  const [isMissing] = useState(!assigned?.length);
  const all = useLoaded(isMissing ? 'all' : undefined, () =>
    awaitRequest(dispatch, getClassDigitalRequest, {}),
  );
  // Lessons done in between renew `assigned`, and change the progress here too.
  const chosen = useLoaded(
    code,
    async id => asList((await awaitRequest(dispatch, getCourseById, { id })).data),
    assigned,
  );

  if (code !== undefined) {
    return { code, setCode, courses: chosen.data ?? [], ...chosen };
  }
  const state = assigned?.length || !isMissing ? ('shown' as const) : all.state;
  return { code: '', setCode, courses: assigned ?? [], state, reload: all.reload };
};
