import { asList, failureForms, requestActions, requestReducer } from '../request/slice';
import type { ApiResponse } from '../request/types';
import type { PlusCourseCategory, PlusCourseDetail } from './types';

const actions = requestActions('velmoraPlus/', failureForms.record);

export const categories = actions<
  { token?: string; gradeId: string },
  ApiResponse<PlusCourseCategory[]>
>('fetchMyCourseCategoryAction', 'fetchMyCourseCategorySuccess', 'fetchMyCourseCategoryFailed');
export const course = actions<{ token?: string; id: string }, ApiResponse<PlusCourseDetail>>(
  'fetchMyCourseAction',
  'fetchMyCourseSuccess',
  'fetchMyCourseFailed',
);

export const { action: fetchMyCourseCategoryAction } = categories;
export const { action: fetchMyCourseAction } = course;

interface PlusState {
  loading: boolean;
  dataCourseCategory: PlusCourseCategory[];
  loadingDetail: boolean;
  /** An empty list until there is one; missing when the server has nothing to say. */
  dataCourse: PlusCourseDetail | [] | undefined;
  /** Whose content `dataCourse` is. */
  courseId: string;
}

const initialState: PlusState = {
  loading: true,
  dataCourseCategory: [],
  loadingDetail: true,
  dataCourse: [],
  courseId: '',
};

export const velmoraPlusReducer = requestReducer(initialState, on => {
  on(categories, {
    busy: 'loading',
    request: { dataCourseCategory: [] },
    success: ({ data }) => ({ dataCourseCategory: asList(data) }),
    failure: { dataCourseCategory: [] },
  });
  on(course, {
    busy: 'loadingDetail',
    request: { dataCourse: [], courseId: '' },
    success: ({ data }, _, { id }) => ({ dataCourse: data, courseId: id }),
    failure: { dataCourse: [] },
  });
});
