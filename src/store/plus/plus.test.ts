import { describeEndpoints } from '../testing/endpoints';
import { describeRequests } from '../testing/requests';
import { withStandIn } from '../testing/standIn';
import { myCourseApi } from './api';
import * as plus from './slice';

const world = withStandIn();
const list = [{ id: 'a' }];
const envelope = { status: 1, data: list };
const nobody = 'nobody';

describeEndpoints('myCourseApi', myCourseApi, world, {
  getMyCourseCategoryApi: {
    sends: 'GET main/api/my-course/category/C9',
    given: [{ gradeId: 'C9' }],
    reply: { status: 1, data: [{ data: [{}, {}, {}, {}] }, {}, { data: [] }] },
  },
  getMyCourseApi: {
    sends: 'GET main/api/my-course/course/ghi-chep',
    given: [{ id: 'ghi-chep' }],
    reply: { data: { listChapter: [{ order: 3 }, {}, {}] } },
  },
});

describeRequests('courses', {
  'course categories': {
    action: plus.categories.action,
    reply: envelope,
    keeps: ({ velmoraPlusReducer: { dataCourseCategory, loading } }) => [
      dataCourseCategory,
      loading,
    ],
    success: [list, false],
    failure: [[], false],
    tells: nobody,
    latest: true,
  },
  'categories of the Plus tab': {
    action: plus.tabCategories.action,
    payload: { gradeId: 'C9' },
    reply: envelope,
    keeps: ({ newVelMoraPlusReducer: { myCourseCategory, isLoadingCategory, gradeId } }) => [
      myCourseCategory,
      isLoadingCategory,
      gradeId,
    ],
    success: [list, false, 'C9'],
    failure: [[], false, undefined],
    latest: true,
  },
  'a course, which says which': {
    action: plus.course.action,
    payload: { id: 'c1' },
    reply: { status: 1, data: { nameTeacher: 'Cô Hà' } },
    keeps: ({ velmoraPlusReducer: { dataCourse, courseId } }) => [dataCourse, courseId],
    success: [{ nameTeacher: 'Cô Hà' }, 'c1'],
    failure: [[], ''],
    tells: nobody,
    latest: true,
  },
});
