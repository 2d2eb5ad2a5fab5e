import { notEmpty } from '../request/accept';
import { watchRequests } from '../request/worker';
import { lessonSelfStudyApi } from './api';
import { books, examDetail, lessonCode } from './slice';

export const watchLessonSelfStudyAsync = watchRequests([
  { ...lessonCode, call: lessonSelfStudyApi.getIdQrApi, accept: notEmpty('Unknow error') },
  { ...examDetail, call: lessonSelfStudyApi.getExamQrlApi, accept: notEmpty('Unknow error') },
  {
    ...books,
    call: lessonSelfStudyApi.getBookApi,
    accept: notEmpty('Empty response from API'),
    rejectWith: error => error.message || 'Unknown error',
  },
]);
