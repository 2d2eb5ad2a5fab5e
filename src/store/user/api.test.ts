import { accountActiveRequest } from '../account/actions';
import { describeEndpoints } from '../testing/endpoints';
import { describeRequests } from '../testing/requests';
import { withStandIn } from '../testing/standIn';
import { userAccountApi } from './api';
import { fetchClassStudentAction } from './slice';

const world = withStandIn();
const device = {
  deviceType: 'android',
  deviceId: 'd1',
  deviceVersion: '',
  appVersion: '274',
  deviceToken: null,
} as const;
const owner = { passWord: 'velmora', userName: 'truong9' };
const rejected = new Error('Network request failed');

describeEndpoints('userAccountApi', userAccountApi, world, {
  accountActive: {
    sends: 'POST oauth/api/account/active',
    given: [{ body: device }],
    body: device,
  },
  changeGrade: {
    sends: 'PUT oauth/api/account/profile/grade?gradeId=C7',
    given: [{ gradeId: 'C7' }],
    reply: { status: 200, access_token: expect.any(String) },
  },
  removeAccountApi: {
    sends: 'DELETE oauth/api/account/delete',
    given: ({ token }) => [{ ...owner, token }],
    body: owner,
    reply: { status: 200 },
  },
});

describeRequests('users', {
  'classes at school': {
    action: fetchClassStudentAction,
    reply: [{ classId: 'a' }],
    keeps: state => state.user.classStudent,
    success: [{ classId: 'a' }],
    failure: [],
    rejected,
  },
  'the device': { action: accountActiveRequest, reply: { status: 200 }, rejected },
});
