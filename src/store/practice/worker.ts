import * as mockExamApi from '../mock-exam/api';
import * as mockExam from '../mock-exam/slice';
import { type RequestRow, row, watchRequests } from '../request/worker';
import * as practiceApi from './api';
import * as practice from './slice';

/**
 * One request of the practice family: whoever waits hears the text that the slice keeps. Its field
 * holds one subject, chapter or exam at a time: the one asked for last.
 */
const processApiRequest = (row: RequestRow): RequestRow => ({
  mode: 'newest',
  ...row,
  rejectWith: practice.failureText,
});

const rows = [
  // A grade changed meanwhile must not get the older grade's subjects.
  row(practice.subjects, { call: practiceApi.getListSubject, mode: 'latest' }),
  row(practice.subjectsOfGrade, { call: practiceApi.getListSubjectMore, mode: 'latest' }),
  row(practice.recent, { call: practiceApi.getRecentBySubject }),
  row(practice.chapters, { call: practiceApi.getListHierachy }),
  row(practice.problems, { call: practiceApi.getListProblemExecise, mode: 'latest' }),
  row(practice.report, { call: practiceApi.getReportByProblemHiearchyId }),
  row(practice.question, { call: practiceApi.getPracticeApi }),
  row(mockExam.exams, { call: mockExamApi.getListMockExam }),
  row(mockExam.examDetail, { call: mockExamApi.getDetailMockExam }),
  row(mockExam.suggestions, { call: mockExamApi.getMockExamSuggest }),
  row(practice.answer, { call: practiceApi.getQuestionAnswer, mode: 'latest' }),
  row(practice.textbooks, { call: practiceApi.getTextBook, mode: 'latest' }),
  row(practice.bookgroups, { call: practiceApi.getPracticeBookgroup }),
];

export const watchPracticeAsync = watchRequests(rows.map(processApiRequest));
