import { seedAccounts } from '../../../stand-in/account/accounts.ts';
import { issueTokens } from '../../../stand-in/account/tokens.ts';
import { describeEndpoints } from '../testing/endpoints';
import { withStandIn } from '../testing/standIn';
import { accountApi, DATA_ERROR } from './api';

jest.mock('@/platform/device-info', () => ({
  ...jest.requireActual('@/platform/device-info'),
  appBuildNumber: '274',
}));

const world = withStandIn();
const { refreshTokenV3, ...others } = accountApi;
const password = { oldPassword: 'velmora', newPassword: 'mới', confirmPassword: 'mới' };
const profile = { DisplayName: 'Bảo Ngọc', Birthday: '2011-09-05' };
const avatar = { imageBase64: 'data:image/png;base64,AAAA', extFile: 'png' };

describeEndpoints('accountApi', others, world, {
  getSearchAccount: {
    sends: 'POST oauth/api/account/username/phoneNumber?phoneNumber',
    given: [{ phoneNumber: '0100000002' }],
    body: { codeApp: 'VELMORA', phoneNumber: '0100000002' },
    bearer: false,
    reply: [{ userName: 'truong9' }],
    offline: new Error('Network request failed'),
  },
  changePassword: {
    sends: 'POST oauth/api/account/changepassword',
    given: [password],
    body: password,
    reply: { status: 200 },
  },
  updateProfile: {
    sends: 'POST oauth/api/account/profile/update',
    given: [profile],
    body: profile,
    reply: { access_token: expect.any(String) },
  },
  updateAvatar: {
    sends: 'POST oauth/api/account/profile/avatar',
    given: [avatar],
    body: avatar,
    reply: { access_token: expect.any(String) },
  },
  getListProvince: {
    sends: 'GET main/api/common/province',
    reply: expect.arrayContaining([{ cityId: 1, cityName: 'Hà Nội' }]),
  },
  getDistrictes: {
    sends: 'GET main/api/common/districtes/1',
    given: [{ provinceId: 1 }],
    reply: expect.arrayContaining([{ districtId: 11, districtName: 'Ba Đình' }]),
  },
  getListSchool: {
    sends: 'GET main/api/common/school/11/3',
    given: [{ districtId: 11, level: 3 }],
    reply: expect.arrayContaining([{ schoolId: 111, schoolName: 'THCS Giảng Võ' }]),
  },
  signOut: {
    sends: 'GET oauth/api/account/sign-out-byid?deviceId=máy 1',
    given: [{ deviceId: 'máy 1' }],
  },
  getLogoHeaderApi: { sends: 'GET qel/admin/logo', reply: { status: true } },
  getListClassStudent: {
    sends: 'GET main/api/school/class/student',
    reply: [{ className: 'Lớp 9A1' }, {}],
  },
  getAccountStatistic: { sends: 'GET main/api/account/statistic' },
  fetchListProcessActivity: {
    sends: 'GET main/api/account/activity/0',
    given: [{ timestamp: 0 }],
  },
  getChartSubjectRequest: {
    sends: 'GET main/api/account/chart/subject/TOAN/C9',
    given: [{ subjectId: 'TOAN', gradeId: 'C9' }],
    offline: DATA_ERROR,
  },
  getChartContribution: { sends: 'GET main/api/account/glance', offline: DATA_ERROR },
  getMateryBySubjectId: {
    sends: 'GET main/api/ml/mastery/TOAN/C9',
    given: [{ subjectId: 'TOAN', GradeId: 'C9' }],
  },
});

test('a token refresh sends both tokens and fails with the status of a refusal', async () => {
  const account = seedAccounts().find(({ userName }) => userName === 'truong9');
  if (!account) throw new Error('No such account');
  const tokens = issueTokens(world.server.db.sessions, account, 60);
  const session = { token: tokens.access_token, refresh_token: tokens.refresh_token };
  await expect(refreshTokenV3(session)).resolves.toMatchObject({ status: 200 });
  expect(world.server.log.requests[0]?.headers).toMatchObject({
    authorization: `Bearer ${session.token}`,
    refreshtoken: `Bearer ${session.refresh_token}`,
  });
  await expect(refreshTokenV3(session)).rejects.toThrow('Error with status 401');
});
