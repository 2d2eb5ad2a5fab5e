import { watchRequests } from '../request/worker';
import { myCourseApi } from './api';
import { categories, course } from './slice';

export const watchVelmoraPlusAsync = watchRequests([
  {
    ...categories,
    call: myCourseApi.getMyCourseCategoryApi,
    // Courses of an earlier grade must not replace those of the new one.
    mode: 'latest',
    settle: 'none',
  },
  {
    ...course,
    call: myCourseApi.getMyCourseApi,
    success: (reply, { id }) => course.success({ ...reply, courseId: id }),
    settle: 'none',
  },
]);
