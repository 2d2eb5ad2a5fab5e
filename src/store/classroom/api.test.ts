import { describeEndpoints } from '../testing/endpoints';
import { withStandIn } from '../testing/standIn';
import * as classRoomApi from './api';

const classId = 'TOAN-C9';
const classroom = 'GET main/api/classroom';
const virtual = 'GET school/virtual-class/schedule';
const tube = 'main/api/vidlune';
const gradeCode = 'C9';
const page = { gradeCode, num_page: 0, sizePage: 5 };
const monday = 1_764_522_000;

describeEndpoints('classRoomApi', classRoomApi, withStandIn(), {
  getClassOnline: {
    sends: `${classroom}/class/studentclass`,
    reply: { count: 2, classList: [{ classId }, {}] },
  },
  getClassRoom: {
    given: [{ classId }],
    sends: `${classroom}/schedule/classschedule/${classId}/0`,
    reply: { listSchedule: { length: 10 } },
  },
  getClassHistory: {
    given: [{ classId, userId: '1209' }],
    sends: `${classroom}/student/getjoinschedule/${classId}/1209`,
  },
  getRecentsOnline: {
    given: [{ classId }],
    sends: `${classroom}/schedule/recentschedule/${classId}`,
    reply: { listSchedule: [{ scheduleStatus: 1 }, {}, {}] },
  },
  vitualClassin: {
    given: [{ start: monday, end: monday + 518_400 }],
    sends: `${virtual}/list/student/${monday}/${monday + 518_400}`,
    reply: { data: { listSchedule: [{ zoomData: {} }, { classinData: {} }, {}] } },
  },
  vitualJoinClass: {
    given: [{ scheduleId: 'TOAN-1' }],
    sends: `${virtual}/get-login/TOAN-1`,
    reply: { data: expect.stringContaining('/j/') },
  },
  listVidlune: {
    given: [{ ...page, hashtag: '' }],
    sends: `POST ${tube}/list-group-video`,
    body: { ...page, hashtag: '' },
  },
  listSubject: { given: [{ gradeCode }], sends: `GET ${tube}/listsubject/C9` },
  listHashTag: { given: [{ gradeCode }], sends: `GET ${tube}/listhashtag/C9` },
  listHashTagBySubjectCode: {
    given: [{ gradeCode, subjectCode: 'TOAN' }],
    sends: `GET ${tube}/hashtag/C9/TOAN`,
  },
  listLighLights: {
    given: [{ gradeCode, numPage: 0, pageSize: 5 }],
    sends: `GET ${tube}/listhighlights?gradeCode=C9&numPage=0&pageSize=5`,
  },
  listData: {
    given: [{ ...page, subjectCode: 'TOAN', hashtag: '', textString: '' }],
    sends: `POST ${tube}/listdata`,
    body: { ...page, subjectCode: 'TOAN', hashtag: '', textString: '' },
  },
  listSearch: {
    given: [{ ...page, textString: 'căn' }],
    sends: `POST ${tube}/listdata`,
    body: { ...page, textString: 'căn' },
    reply: [{ title: 'Căn bậc hai và căn bậc ba' }],
  },
});
