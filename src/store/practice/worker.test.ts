import { getListBookmark } from '../bookmark/slice';
import { getBookRequest, getExamDetailRequest, postIdQrRequest } from '../lesson/slice';
import * as mockExam from '../mock-exam/slice';
import * as plus from '../plus/slice';
import * as statistics from '../statistics/slice';
import * as test from '../test/slice';
import { describeRequests } from '../testing/requests';
import * as practice from './slice';

const list = [{ id: 'a' }];
const envelope = { status: 1, data: list };
const offline = 'Network request failed';
const nobody = 'nobody';

describeRequests('practice', {
  'subjects of the pupil': {
    action: practice.subjects.action,
    reply: list,
    keeps: ({ practice: { listSubject, listSubjectMore, isLoadingSubject } }) => [
      listSubject,
      listSubjectMore,
      isLoadingSubject,
    ],
    success: [list, list, false],
    failure: [[], [], false],
  },
  'subjects of a grade': {
    action: practice.subjectsOfGrade.action,
    reply: list,
    keeps: ({ practice: { listSubject, listSubjectMore } }) => [listSubject, listSubjectMore],
    success: [practice.NOT_LOADED, list],
    failure: [practice.NOT_LOADED, []],
    latest: true,
  },
  'recent practice': {
    action: practice.recent.action,
    reply: { problemId: 'a' },
    keeps: ({ practice: { recent, errorRecent } }) => [recent, errorRecent],
    success: [{ problemId: 'a' }, null],
    failure: [{}, offline],
    refused: [{}, 'Error with status: 500'],
  },
  chapters: {
    action: practice.chapters.action,
    payload: { subjectId: 'TOAN', GradeId: 'C9' },
    reply: list,
    keeps: ({ practice: { listChapter, subjectId, gradeId } }) => [listChapter, subjectId, gradeId],
    success: [list, 'TOAN', 'C9'],
    failure: [[], 'TOAN', 'C9'],
  },
  'practices of a chapter': {
    action: practice.problems.action,
    reply: { listProblem: list },
    keeps: ({ practice: { listProblem, isLoadingProblem } }) => [listProblem, isLoadingProblem],
    success: [list, false],
    failure: [[], false],
    latest: true,
  },
  'report of a chapter': {
    action: practice.report.action,
    reply: { percentComplete: 5 },
    keeps: state => state.practice.report,
    success: { percentComplete: 5 },
    failure: {},
  },
  textbooks: {
    action: practice.textbooks.action,
    reply: envelope,
    keeps: ({ practice: { textBook, isTextBook } }) => [textBook, isTextBook],
    success: [list, false],
    failure: [[], false],
    latest: true,
  },
  'book groups': {
    action: practice.bookgroups.action,
    reply: list,
    keeps: state => state.practice.bookgroups,
    success: list,
    failure: null,
  },
  'an older question': { action: practice.question.action, reply: { typeData: 0 } },
  'an older answer': { action: practice.answer.action, reply: { isAnswer: true }, latest: true },
});

describeRequests('tests', {
  subjects: {
    action: test.subjects.action,
    reply: list,
    keeps: state => state.test.listSubject,
    success: list,
    failure: [],
    tells: nobody,
  },
  'subjects of a grade': {
    action: test.subjectsOfGrade.action,
    reply: list,
    keeps: ({ test: { listSubject, listSubjectMore, isLoadingSubject } }) => [
      listSubject,
      listSubjectMore,
      isLoadingSubject,
    ],
    success: [practice.NOT_LOADED, list, false],
    failure: [practice.NOT_LOADED, [], false],
    tells: nobody,
    latest: true,
  },
  'a test with its questions': {
    action: test.testDetail.action,
    reply: { testId: 'a', message: '' },
    keeps: ({ test: { report, errors } }) => [report, errors],
    success: [{ testId: 'a', message: '' }, null],
    failure: [null, new Error(offline)],
    refused: [null, new Error('Error with status: 500')],
    tells: nobody,
  },
  'a test that the server explains away': {
    action: test.testDetail.action,
    reply: { message: 'Chưa có đề' },
    keeps: ({ test: { report, errors } }) => [report, errors],
    success: [null, new Error('Chưa có đề')],
    failure: [null, new Error(offline)],
    refused: [null, new Error('Error with status: 500')],
    tells: nobody,
  },
});

describeRequests('lessons', {
  'a printed code': {
    action: postIdQrRequest,
    reply: { status: 0, message: 'Mã không tồn tại' },
  },
  'an exam test': { action: getExamDetailRequest, reply: { logId: 'a' } },
  'textbook series': {
    action: getBookRequest,
    reply: envelope,
    keeps: ({ lessonReducer: { books, loadingBook } }) => [books, loadingBook],
    success: [list, false],
    failure: [[], false],
  },
});

const exam = { title: 'Thi thử', data: [] };

describeRequests('mock exams', {
  'the list': {
    action: mockExam.exams.action,
    reply: list,
    keeps: ({ mockExam: { listMockExam, loading, error } }) => [listMockExam, loading, error],
    success: [list, false, null],
    failure: [[], false, offline],
    refused: [[], false, 'Error with status: 500'],
  },
  suggestions: {
    action: mockExam.suggestions.action,
    reply: envelope,
    keeps: state => state.mockExam.listMockExamSugg,
    success: list,
    failure: [],
  },
  'one exam, which says which': {
    action: mockExam.examDetail.action,
    payload: { examId: 'e1' },
    reply: exam,
    keeps: ({ detailMockExam: { detailMockExam, loading } }) => [detailMockExam, loading],
    success: [{ ...exam, examId: 'e1' }, false],
    failure: [null, false],
    newest: true,
  },
  'rounds of a contest': {
    action: mockExam.contestRounds.action,
    payload: { type: 'amc' },
    reply: list,
    keeps: ({ examUIReducer: { data, isLoadingExamUI } }) => [data, isLoadingExamUI],
    success: [list, false],
    failure: [[], false],
    tells: nobody,
    latest: true,
  },
  'tests of a contest, those to do first': {
    action: mockExam.contestDetail.action,
    reply: { data: [{ status: 2 }, { status: 0 }, { status: 1 }] },
    keeps: state => state.examUIReducer.listExam,
    success: { data: [{ status: 0 }, { status: 1 }, { status: 2 }] },
    failure: [],
    tells: nobody,
    latest: true,
  },
});

describeRequests('statistics, bookmarks and courses', {
  grades: {
    action: statistics.grades.action,
    reply: list,
    keeps: state => state.statisticReducer.data,
    success: list,
    failure: [],
    tells: nobody,
  },
  laboratory: {
    action: statistics.laboratory.action,
    reply: list,
    keeps: ({ statisticReducer: { laboratory, isLoadLabora } }) => [laboratory, isLoadLabora],
    success: [list, false],
    failure: [[], false],
    tells: nobody,
  },
  'laboratory of a subject': {
    action: statistics.laboratorySearch.action,
    reply: list,
    keeps: state => state.statisticReducer.dataSearch,
    success: list,
    failure: [],
    tells: nobody,
    latest: true,
  },
  'figures of the pupil': {
    action: statistics.profile.action,
    reply: { accuracy: 80 },
    keeps: state => state.statisticReducer.statisProfile,
    success: { accuracy: 80 },
    failure: {},
    tells: nobody,
  },
  bookmarks: {
    action: getListBookmark,
    payload: { subjectId: 'TOAN', pageIndex: 0 },
    reply: { datas: list },
    keeps: ({ bookmark: { listProblemBookmark, isLoading, isEndLoadmore } }) => [
      listProblemBookmark,
      isLoading,
      isEndLoadmore,
    ],
    success: [list, false, false],
    failure: [[], false, true],
    tells: nobody,
  },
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
