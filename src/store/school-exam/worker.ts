import { acceptTest } from '../players/accept';
import { acceptData, acceptList } from '../request/accept';
import { row, watchRequests } from '../request/worker';
import * as schoolExamApi from './api';
import * as exam from './slice';

const rows = [
  row(exam.exams, { call: schoolExamApi.getExamList, accept: acceptList, settle: 'none' }),
  row(exam.examDetail, {
    call: schoolExamApi.getExamDetail,
    accept: acceptData,
    settle: 'none',
  }),
  row(exam.testConfig, {
    call: schoolExamApi.getExamTestConfig,
    accept: ({ examId }) => {
      if (!examId) throw new Error('Exam config examId not exits');
    },
  }),
  row(exam.testInfo, { call: schoolExamApi.getExamTestInfo, accept: acceptTest }),
  row(exam.testStart, {
    call: schoolExamApi.getExamTestStart,
    accept: ({ idFile, logId, testId }) => {
      if (!idFile || !logId || !testId) throw new Error('Test start woops');
    },
    rejectWith: error => error,
  }),
];

export const watchSchoolOnline = watchRequests(rows.map(row => ({ ...row, mode: 'latest' })));
