import { describeEndpoints } from '../testing/endpoints';
import { withStandIn } from '../testing/standIn';
import * as digitalClassroomApi from './api';

const world = withStandIn();

const course = 'BG-TOAN-9A1';
const quiz = 'TOAN-C9-1-quiz';
const lecture = 'main/lms-api/api/Student';
const folder = 'main/api/school-online/document-folder';
const forum = 'forum/api';
const topic = { configId: course, topicType: 1 };

beforeEach(() => {
  world.server.db.forum.comments.push({
    id: 'c1',
    topicId: 't1',
    content: 'Em chào cô',
    owner: '1209',
    displayName: 'Bảo Ngọc',
    avatarUrl: '',
    hasEdit: false,
    created: 1,
  });
});

const answers = {
  testId: quiz,
  data: [
    {
      stepId: `${quiz}.1`,
      dataOptionId: ['3'],
      dataOptionText: [] as [],
      dataOptionImage: [] as [],
      studentDoRight: true as const,
    },
  ],
};

describeEndpoints('digitalClassroomApi', digitalClassroomApi, world, {
  getHomeWork: {
    sends: 'GET main/api/school-online/assignment/assign-student-suggest?pageIndex=1&pageSize=5',
    reply: { status: 1, data: { length: 5 } },
  },
  getMission: {
    sends: 'GET main/api/school-online/mission/listmission?maxSize=6',
    reply: { length: 6 },
  },
  getIELTS: { sends: 'GET main/api/ielts/assignment/student/list-assign' },
  getSubjectDigital: {
    sends: 'GET main/api/common/subject',
    reply: { data: [{ id: 'TOAN', text: 'Toán' }, {}, {}, {}] },
  },
  getDocumentDigital: { sends: `GET ${folder}/assigned/all`, reply: { data: { length: 8 } } },
  getDetailCourseWareApi: {
    sends: `GET ${folder}/student/assigned`,
    reply: { data: [{ classId: 'TOAN-9A1', documentAssign: 8 }, {}, {}, {}] },
  },
  getCourseWareDocumentApi: {
    given: [{ id: 'TOAN-9A1' }],
    sends: `GET ${folder}/document/TOAN-9A1`,
    reply: { data: { className: 'Toán 9A1' } },
  },
  getDocumentDigitalApi: {
    given: [{ body: { fileId: 'TOAN-9A1.de-cuong' } }],
    sends: `POST ${folder}/download/signed-url`,
    body: { fileId: 'TOAN-9A1.de-cuong' },
    reply: { data: { contentType: 'application/pdf' } },
  },

  getClassDigital: {
    sends: `GET ${lecture}/course-assigned?subjectCode=`,
    reply: { data: { length: 6 } },
  },
  getCourseByIdDigital: {
    given: [{ id: 'TOAN' }],
    sends: `GET ${lecture}/course-assigned?subjectCode=TOAN`,
    reply: { data: [{ _id: course }, {}, {}] },
  },
  getInformationApi: { given: [{ id: course }], sends: `GET ${lecture}/course-detail/${course}` },
  courseJoinApi: {
    given: [{ id: course }],
    sends: `POST ${lecture}/course-join/${course}`,
    reply: { success: true },
  },
  postApiStart: {
    given: [{ body: { idChapter: 'TOAN-C9-1', idCourse: course, idLesson: 'TOAN-C9-1-1' } }],
    sends: `POST ${lecture}/lesson/start`,
    body: { idChapter: 'TOAN-C9-1', idCourse: course, idLesson: 'TOAN-C9-1-1' },
    reply: { success: true },
  },
  getTakeExamApi: {
    given: [{ id: quiz, body: {} }],
    sends: `POST ${lecture}/test/detail-doing/${quiz}`,
    body: {},
    reply: { data: { status: 1 } },
  },
  submitAnswerApi: {
    given: [{ body: answers }],
    sends: `POST ${lecture}/test/submit`,
    body: answers,
    reply: { data: { totalCorrect: 1 } },
  },
  getExamDoneApi: {
    given: [{ id: quiz, body: {} }],
    sends: `POST ${lecture}/test/detail-done/${quiz}`,
    body: {},
  },

  getTimeTableByCurrentSec: {
    given: [{ timeUsing: 1_764_522_000 }],
    sends: 'GET school/api/timetable?timeUsing=1764522000',
    reply: { dataTimetable: { 'lop-9a1': { Monday: { length: 4 } } } },
  },
  getDetailTimeTableSubject: {
    given: [{ timestamp: 1_764_522_000_000, classId: 'TOAN-9A1', session: 0, lessonIndex: 2 }],
    sends: 'GET school/api/timetable/timetable-date/1764522000000/TOAN-9A1/0/2',
  },

  getTopicList: {
    given: [topic],
    sends: `GET ${forum}/topics/list?configId=${course}&topicType=1`,
    reply: { data: { length: 3 } },
  },
  getTopicDetail: {
    given: [{ id: 't1', page: 0, size: 20, parrentId: 'c1' }],
    sends: `GET ${forum}/comments/list?topicId=t1&pageIndex=0&pageSize=20&parentId=c1`,
    reply: { totalRecords: 0 },
  },
  postTopicCreate: {
    given: [{ ...topic, title: 'Ôn thi' }],
    sends: `POST ${forum}/topics/`,
    body: { ...topic, title: 'Ôn thi' },
  },
  postCommmentCreate: {
    given: [{ content: 'Dạ', parentId: 'c1', topicId: 't1' }],
    sends: `POST ${forum}/comments/`,
    body: { content: 'Dạ', parentId: 'c1', topicId: 't1' },
    reply: { status: 1, data: { content: 'Dạ', parentId: 'c1' } },
  },
  putCommentUpdate: {
    given: [{ id: 'c1', content: 'Em chào cô ạ' }],
    sends: `PUT ${forum}/comments/c1`,
    body: { content: 'Em chào cô ạ' },
    reply: { data: { hasEdit: true } },
  },
  deleteComment4rum: { given: [{ id: 'c1' }], sends: `DELETE ${forum}/comments/c1` },
});
