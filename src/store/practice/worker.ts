import * as mockExamApi from '../mock-exam/api';
import * as mockExam from '../mock-exam/slice';
import { type RequestRow, watchRequests } from '../request/worker';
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

const rows: RequestRow[] = [
  // A grade changed meanwhile must not get the older grade's subjects.
  { ...practice.subjects, call: practiceApi.getListSubject, mode: 'latest' },
  { ...practice.subjectsOfGrade, call: practiceApi.getListSubjectMore, mode: 'latest' },
  { ...practice.recent, call: practiceApi.getRecentBySubject },
  { ...practice.chapters, call: practiceApi.getListHierachy },
  { ...practice.problems, call: practiceApi.getListProblemExecise, mode: 'latest' },
  { ...practice.report, call: practiceApi.getReportByProblemHiearchyId },
  { ...practice.question, call: practiceApi.getPracticeApi },
  { ...mockExam.exams, call: mockExamApi.getListMockExam },
  { ...mockExam.examDetail, call: mockExamApi.getDetailMockExam },
  { ...mockExam.suggestions, call: mockExamApi.getMockExamSuggest },
  { ...practice.answer, call: practiceApi.getQuestionAnswer, mode: 'latest' },
  { ...practice.textbooks, call: practiceApi.getTextBook, mode: 'latest' },
  { ...practice.bookgroups, call: practiceApi.getPracticeBookgroup },
];

export const watchPracticeAsync = watchRequests(rows.map(processApiRequest));
