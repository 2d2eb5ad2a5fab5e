import { notEmpty } from '../request/accept';
import { row, watchRequests } from '../request/worker';
import { lessonSelfStudyApi } from './api';
import { books, examDetail, lessonCode } from './slice';

export const watchLessonSelfStudyAsync = watchRequests([
  row(lessonCode, { call: lessonSelfStudyApi.getIdQrApi, accept: notEmpty('Unknow error') }),
  row(examDetail, { call: lessonSelfStudyApi.getExamQrlApi, accept: notEmpty('Unknow error') }),
  row(books, {
    call: lessonSelfStudyApi.getBookApi,
    accept: notEmpty('Empty response from API'),
    rejectWith: error => error.message || 'Unknown error',
  }),
]);
