import * as bookmarkApi from '../bookmark/api';
import { lessonSelfStudyApi } from '../lesson/api';
import { myCourseApi } from '../plus/api';
import { reportApi } from '../statistics/api';
import { testApi } from '../test/api';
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

const tests = 'GET main/api/tests/config/VELMORA/TOAN?pageIndex=0&pageSize=5&gradeCode=C9';

describeEndpoints('testApi', testApi, world, {
  testInfo: {
    sends: 'GET main/api/tests/info/KT-TOAN-C9-1',
    given: ({ token }) => [token, 'KT-TOAN-C9-1'],
    reply: { nameTest: 'Kiểm tra 15 phút: Phương trình bậc hai một ẩn' },
  },
  getListExemByHashtag: {
    sends: `${tests}&hashtags=EXAM_15PHUT&hashtags=PROV_HANOI`,
    given: ({ token }) => [token, ['EXAM_15PHUT', 'PROV_HANOI'], 0, 5, 'C9', 'TOAN', 'VELMORA'],
    reply: { data: [{ duration: 15 }, {}, {}] },
  },
  getCategoryDetailByTestCategoryId: {
    sends: 'GET main/api/tests/category/detail/bebras/null/0',
    given: ({ token }) => [token, 'bebras', undefined, 0],
    offline: null,
  },
  getListSubject: { sends: 'GET main/api/test/subject' },
  getListSubjectMore: { sends: 'GET main/api/test/subject/C7', given: [{ gradeId: 'C7' }] },
  testDetail: {
    sends: 'GET main/api/tests/detail/KT-TOAN-C9-1',
    given: [{ testId: 'KT-TOAN-C9-1' }],
  },
});

describeEndpoints('lessonSelfStudyApi', lessonSelfStudyApi, world, {
  getIdQrApi: {
    sends: 'GET main/api/qrcode/info/kt9 ',
    given: [{ id: 'kt9 ' }],
    reply: { status: 1, data: { type: 1, configId: 'KT-TOAN-C9-1' } },
  },
  getExamQrlApi: {
    sends: 'GET main/api/exam/test/info/thi-thu-vao-10-TOAN',
    given: [{ id: 'thi-thu-vao-10-TOAN' }],
  },
  getBookApi: {
    sends: 'GET main/api/book-group?subjectCode=TOAN&gradeCode=C9',
    given: [{ subjectCode: 'TOAN', gradeCode: 'C9' }],
    reply: { data: expect.arrayContaining([expect.objectContaining({ id: 'KNTT' })]) },
  },
  postBookApi: {
    sends: 'POST main/api/lesson-video/select/TOAN/CD',
    given: [{ ...maths, code: 'CD' }],
    reply: { success: true },
  },
});

const marked = {
  isBookmark: true,
  numberQuestion: 2,
  problemId: 'TOAN-C9-1-1',
  subjectId: 'TOAN',
  subjectName: 'Toán',
  testId: '',
};

describeEndpoints('bookmarkApi', bookmarkApi, world, {
  getListSbBmark: { sends: 'GET main/api/bookmark/subject' },
  getListproblemHierachies: {
    sends: 'GET main/api/bookmark/subject/TOAN/0',
    given: [{ ...maths, pageIndex: 0 }],
    reply: { datas: [{ knowledgeId: 'TOAN-C9-1', totalQuestion: 4 }, {}] },
  },
  getListproblemHierachiesSub: {
    sends: 'GET main/api/bookmark/problemHierachy/listProblem/problemHierachyId',
  },
  getListDoubts: {
    sends: 'GET main/api/bookmark/knowledge/TOAN-C9-1/0',
    given: ['', 'TOAN-C9-1', 0],
    reply: { totalQuestion: 4 },
  },
  bookMarkQuestion: {
    sends: 'POST main/api/bookmark/question',
    given: ['', true, 2, 'TOAN-C9-1-1', 'TOAN', 'Toán'],
    body: marked,
  },
});

describeEndpoints('reportApi', reportApi, world, {
  getStatistic: {
    sends: 'GET main/api/school-online/report/practice/grades',
    offline: new Error('Network request failed'),
  },
  getLaboratory: { sends: 'GET main/api/laboratory/find' },
  getLaboratorySearch: {
    sends: 'GET main/api/laboratory/find?subjectCode=HOAHOC&',
    given: [{ subjectCode: 'HOAHOC' }],
    reply: [{}, {}],
  },
  getStatisticProfile: { sends: 'GET main/api/account/statistic' },
});

describeEndpoints('myCourseApi', myCourseApi, world, {
  getMyCourseCategoryApi: {
    sends: 'GET main/api/my-course/category/C9',
    given: [{ gradeId: 'C9' }],
    reply: { status: 1, data: [{ data: [{}, {}, {}, {}] }, {}, { data: [] }] },
  },
  getMyCourseApi: {
    sends: 'GET main/api/my-course/course/ghi-chep',
    given: [{ id: 'ghi-chep' }],
    reply: { data: { listChapter: [{ order: 3 }, {}, {}] } },
  },
});
