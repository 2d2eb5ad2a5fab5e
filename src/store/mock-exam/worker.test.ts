import { describeRequests } from '../testing/requests';
import * as mockExam from './slice';

const list = [{ id: 'a' }];
const envelope = { status: 1, data: list };
const offline = 'Network request failed';
const nobody = 'nobody';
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
