import { API_BASE } from '@/shared/settings';
import { address } from '../http/address';
import { authed } from '../http/endpoints';
import type { ApiResponse } from '../request/types';
import type { PlusCourseCategory, PlusCourseDetail } from './types';

export const myCourseApi = {
  getMyCourseCategoryApi: authed<{ gradeId: string }, ApiResponse<PlusCourseCategory[]>>({
    url: ({ gradeId }) => address`${API_BASE}api/my-course/category/${gradeId}`,
  }),
  getMyCourseApi: authed<{ id: string }, ApiResponse<PlusCourseDetail>>({
    url: ({ id }) => address`${API_BASE}api/my-course/course/${id}`,
  }),
};
