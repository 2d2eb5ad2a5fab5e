import { describeEndpoints } from '../testing/endpoints';
import { withStandIn } from '../testing/standIn';
import * as practiceApi from './api';

const world = withStandIn();
const chapter = { problemHiearchyId: 'TOAN-C9-1' };
const maths = { subjectId: 'TOAN' };
const card = { title: 'Phương trình bậc hai một ẩn' };
const answer = { problemId: 'TOAN-C9-1-1', stepId: 'TOAN-C9-1-1.1', textAnswer: '' };
const chosen = { ...answer, dataOptionId: ['TOAN-C9-1-1.1-3'], isSkip: false };
const report = {
  contentReport: 'Thiếu hình',
  error: [1],
  file: '',
  gradeId: 'C9',
  numberQuestion: 3,
  subjectId: 'TOAN',
};

describeEndpoints('practiceApi', practiceApi, world, {
  getListSubject: {
    sends: 'GET main/api/practice/subject',
    reply: expect.arrayContaining([expect.objectContaining({ id: 'TOAN', gradeId: 'C9' })]),
  },
  getListSubjectMore: { sends: 'GET main/api/practice/subject/C7', given: [{ gradeId: 'C7' }] },
  getTextBook: {
    sends: 'GET main/api/package/textbook?gradeId=C9',
    given: [{ gradeId: 'C9' }],
  },
  getGrades: { sends: 'GET main/api/grades' },
  getPracticeBookgroup: { sends: 'GET main/api/practice/bookgroup/TOAN', given: [maths] },
  getListHierachy: {
    sends: 'GET main/api/problemHierachy/C9/TOAN?bookgroup=',
    given: [{ ...maths, GradeId: 'C9' }],
  },
  getListProblemExecise: {
    sends: 'GET main/api/problemHierachy/listProblem/TOAN-C9-1',
    given: [chapter],
    reply: { listProblem: [{ problemCode: 'TOAN-C9-1-1' }, {}, {}] },
  },
  getListProblem: {
    sends: 'GET main/api/problemHierachy/listProblem/TOAN-C9-1',
    given: [chapter],
  },
  getPercentComplete: {
    sends: 'GET main/api/problemHierachy/listProblem/TOAN-C9-1',
    given: ['TOAN-C9-1'],
  },
  getRecentBySubject: { sends: 'GET main/api/practice/recent/TOAN', given: [maths] },
  getReportByProblemHiearchyId: {
    sends: 'GET main/api/practice/report/hierachy/TOAN-C9-1',
    given: [chapter],
  },
  getReportById: { sends: 'GET main/api/practice/report/hierachy/TOAN-C9-1', given: [chapter] },
  getPracticeInfo: {
    sends: 'GET main/api/practice/info/TOAN-C9-1-1',
    given: ['', 'TOAN-C9-1-1'],
    reply: { title: 'Phương trình bậc hai một ẩn: nhận biết' },
  },
  resetProblemByID: {
    sends: 'GET main/api/practice/start/TOAN-C9-1-1',
    given: ['', 'TOAN-C9-1-1'],
    reply: { status: 0, stepIdNow: 'TOAN-C9-1-1.1' },
  },
  getPausePractice: {
    sends: 'GET main/api/practice/pause/TOAN-C9-1-1',
    given: ['', 'TOAN-C9-1-1'],
  },
  getPractice: {
    sends: 'GET main/api/practice/TOAN-C9-1-1/TOAN-C9-1-1.1',
    given: ['TOAN-C9-1-1', 'TOAN-C9-1-1.1'],
  },
  getPracticeApi: {
    sends: 'GET main/api/practice/questions/detail/TOAN-C9-1-1/TOAN-C9-1-1.1',
    given: [{ problemCode: 'TOAN-C9-1-1', stepIdNow: 'TOAN-C9-1-1.1' }],
  },
  getQuestionAnswer: {
    sends: 'POST main/api/practice/questions/sendanswer',
    given: [chosen],
    body: chosen,
    reply: { isAnswer: true },
  },
  studentCheckAnswer: {
    sends: 'POST main/api/practice/questions/studentCheckAnswer',
    given: ['', '', answer.problemId, answer.stepId, true],
    body: { ...answer, studentDoRight: true },
  },
  noAnswerDetailByStepId: {
    sends: 'GET main/api/practice/questions/NoAnswer/detail/TOAN-C9-1-1.1',
    given: ['', answer.stepId],
  },
  getListLeaderBoard: { sends: 'GET main/api/leaderboard/2/a/b', given: ['', 'a', 'b'] },
  postWarningReport: {
    sends: 'POST main/api/question/report',
    given: [report],
    body: report,
  },
  getFlashCardDetail: {
    sends: 'GET main/api/practice/flashcard/detail/s1/TOAN-C9-1',
    given: ['', 's1', 'TOAN-C9-1'],
  },
  getFlashCardDetailBm: {
    sends: 'GET main/api/flashcard/detail/TOAN-C9-1',
    given: ['', 'TOAN-C9-1'],
    reply: card,
  },
  getVideoDetail: { sends: 'GET main/api/flashcard/detail/TOAN-C9-1', given: ['', 'TOAN-C9-1'] },
  getListFlashcard: {
    sends: 'GET main/api/flashcard/list/TOAN-C9-1/1/0/0',
    given: [{ knowledgeId: 'TOAN-C9-1' }],
  },
  getKnowledge: {
    sends: 'GET main/api/flashcard/list/TOAN-C9-1/1/0/0',
    given: ['', 'TOAN-C9-1'],
  },
  getListLectures: {
    sends: 'GET main/api/problemHierachy/lectures/TOAN-C9-1/1',
    given: ['', 'TOAN-C9-1'],
  },
});
