import { judgeStatus } from '../request/createSaga';
import { row, watchRequests } from '../request/worker';
import { myCourseApi } from './api';
import { categories, course, tabCategories } from './slice';

/** What was asked for earlier, in another grade say, must not come back. */
const latest = { mode: 'latest', settle: 'none' } as const;

export const watchVelmoraPlusAsync = watchRequests([
  row(categories, { ...latest, call: myCourseApi.getMyCourseCategoryApi }),
  row(course, { ...latest, call: myCourseApi.getMyCourseApi }),
]);

export const newVelMoraPlusSaga = watchRequests([
  row(tabCategories, {
    call: myCourseApi.getMyCourseCategoryApi,
    accept: judgeStatus({ isList: true }),
    mode: 'latest',
  }),
]);
