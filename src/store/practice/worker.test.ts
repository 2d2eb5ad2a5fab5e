import { describeRequests } from '../testing/requests';
import * as practice from './slice';

const list = [{ id: 'a' }];
const envelope = { status: 1, data: list };
const offline = 'Network request failed';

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
