import { acceptList } from '../request/accept';
import { type RequestRow, watchRequests } from '../request/worker';
import * as schoolExamApi from './api';
import * as exam from './slice';
import type { ExamTestConfig, ExamTestStart } from './types';

const rows: RequestRow[] = [
  { ...exam.exams, call: schoolExamApi.getExamList, accept: acceptList, settle: 'none' },
  { ...exam.examDetail, call: schoolExamApi.getExamDetail, settle: 'none' },
  {
    ...exam.testConfig,
    call: schoolExamApi.getExamTestConfig,
    accept: ({ examId }: ExamTestConfig) => {
      if (!examId) throw new Error('Exam config examId not exits');
    },
  },
  { ...exam.testInfo, call: schoolExamApi.getExamTestInfo },
  {
    ...exam.testStart,
    call: schoolExamApi.getExamTestStart,
    accept: ({ idFile, logId, testId }: ExamTestStart) => {
      if (!idFile || !logId || !testId) throw new Error('Test start woops');
    },
    rejectWith: error => error,
  },
];

export const watchSchoolOnline = watchRequests(rows.map(row => ({ ...row, mode: 'latest' })));
