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

/** The Plus tab asks by itself, and keeps its list apart from the home tab's. */
export const tabCategories = requestActions('velmoraplus/', failureForms.error)<
  { token?: string; gradeId: string },
  ApiResponse<PlusCourseCategory[]>
>('getMyCourseCategoryRequest', 'getMyCourseCategorySuccess', 'getMyCourseCategoryFailure');

export const { action: getMyCourseCategoryRequest } = tabCategories;
export const { action: fetchMyCourseCategoryAction } = categories;
export const { action: fetchMyCourseAction } = course;

interface PlusState {
  dataCourseCategory: PlusCourseCategory[];
  // Nothing here reads these: they belong to the store's public shape.
  loading: boolean;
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

interface PlusTabState {
  myCourseCategory: PlusCourseCategory[];
  /** Whose categories they are. */
  gradeId: string | undefined;
  // Nothing here reads these: they belong to the store's public shape.
  isLoadingCategory: boolean;
}

export const newVelMoraPlusReducer = requestReducer<PlusTabState>(
  { isLoadingCategory: false, myCourseCategory: [], gradeId: undefined },
  on => {
    on(tabCategories, {
      busy: 'isLoadingCategory',
      success: ({ data }, _, { gradeId }) => ({ myCourseCategory: asList(data), gradeId }),
    });
  },
);
