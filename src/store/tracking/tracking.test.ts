import { AssignmentContentType, AssignmentType } from '@/shared/constants/enums';
import { describeEndpoints } from '../testing/endpoints';
import { withStandIn } from '../testing/standIn';
import * as trackingServiceApi from './api';

const world = withStandIn();

const report = {
  platform: 'android',
  version: '3.0.1',
  assignmentContentType: AssignmentContentType.pdf,
  assignmentType: AssignmentType.exam,
  assignId: 'toan-1',
  assignName: 'Ôn tập chương I',
  isBeta: true,
};
const start = { ...report, action: 'Start' as const };
const done = { ...report, mobileQrcode: 'A1', mobileAnswer: [], s3Answer: [] };
const again = {
  mobileQrcode: '' as const,
  mobileAnswer: [] as [],
  answerString: '[]',
  s3Answer: [] as [],
  isBeta: true as const,
};
const attempt = {
  logId: 'l1',
  testId: 't1',
  userId: '1209',
  userName: 'truong9',
  isDone: true,
  timeUpdate: 1,
  data: [{ stepId: 's1', isSkip: false, studentDoRight: null, timeUpdate: 1 }],
};

describeEndpoints('trackingServiceApi', trackingServiceApi, world, {
  trackAssigmentStart: {
    given: [{ body: start }],
    sends: 'POST qel/school/assigment-start',
    body: start,
  },
  trackAssigmentDone: {
    given: [{ body: done }],
    sends: 'POST qel/school/assigment-done',
    body: done,
  },
  trackAssigmentRequest: {
    given: [{ body: again }],
    sends: 'POST qel/school/assigment-request',
    body: again,
  },
  trackExamApl: {
    given: [attempt],
    sends: 'POST qel/exam/appeals/add',
    body: { ...attempt, data: JSON.stringify(attempt.data) },
  },
  getUserAnswerPremadeS3: {
    given: ({ server }) => {
      const bytes = Buffer.from('[{"id":"s1"}]');
      server.db.files.set('answers/1.json', { bytes, type: 'application/json' });
      return [`${server.url}/storage/answers/1.json`];
    },
    sends: 'GET storage/answers/1.json',
    bearer: false,
    reply: [{ id: 's1' }],
    offline: [],
  },
});
