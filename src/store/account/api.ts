import { getDeviceId, platformName } from '@/platform/device-info';
import { API_BASE, API_BASE_OAUTH, API_BRANH } from '@/shared/settings';
import { deviceStorage } from '@/shared/storage/deviceStorage';
import { address } from '../http/address';
import { authed, type OfSender, timed } from '../http/endpoints';
import { APP_VERSION_CODE, getHeaders } from '../http/headers';
import { fetchTimeout, readJson } from '../http/transports';
import type { MasteryData, ProcessActivity, SubjectChartData } from '../progress/types';
import type { AccountStatistic } from '../statistics/types';
import type {
  District,
  FoundAccount,
  LogoReply,
  PasswordChange,
  ProfileFields,
  Province,
  School,
  StudentClass,
  StudyActivityLog,
  SubjectOfGrade,
  TokenReply,
} from './types';

export const DATA_ERROR = 'Lỗi Dữ Liệu!';

/** Some screens take the fixed text as a reply, where others get a failure. */
const orDataError =
  <Args, Reply>(call: (args: Args) => Promise<Reply>) =>
  (args: Args): Promise<Reply | typeof DATA_ERROR> =>
    call(args).catch(() => DATA_ERROR as typeof DATA_ERROR);

const refreshTokenV3 = async ({
  token,
  refresh_token,
}: {
  token: string;
  refresh_token: string;
}): Promise<TokenReply> => {
  const body = {
    deviceToken: await deviceStorage.getFCMToken(),
    deviceId: await getDeviceId(),
    deviceOS: platformName,
    applicationVersion: APP_VERSION_CODE,
  };
  const response = await fetchTimeout(`${API_BASE_OAUTH}api/account/refresh-token`, {
    method: 'POST',
    headers: getHeaders(token, refresh_token),
    body: JSON.stringify(body),
  });
  if (response.status !== 200) throw new Error(`Error with status ${response.status}`);
  return readJson<TokenReply>(response);
};

/** The accounts under a phone number, or the error itself: the caller looks at what it got. */
const getSearchAccount = async ({
  phoneNumber,
}: {
  phoneNumber: string;
}): Promise<FoundAccount[] | unknown> => {
  try {
    const response = await fetchTimeout(
      `${API_BASE_OAUTH}api/account/username/phoneNumber?phoneNumber`,
      {
        method: 'POST',
        headers: getHeaders(),
        body: JSON.stringify({ codeApp: 'VELMORA', phoneNumber }),
      },
    );
    return await readJson(response);
  } catch (error) {
    return error;
  }
};

export const accountApi = {
  refreshTokenV3,
  getSearchAccount,
  changePassword: timed<PasswordChange, TokenReply>({
    method: 'POST',
    url: () => `${API_BASE_OAUTH}api/account/changepassword`,
    only200: true,
  }),
  updateProfile: authed<ProfileFields, TokenReply>({
    method: 'POST',
    url: () => `${API_BASE_OAUTH}api/account/profile/update`,
  }),
  updateAvatar: authed<{ imageBase64: string; extFile: string }, TokenReply>({
    method: 'POST',
    url: () => `${API_BASE_OAUTH}api/account/profile/avatar`,
  }),
  getListProvince: authed<object, Province[]>({ url: () => `${API_BASE}api/common/province` }),
  getDistrictes: authed<{ provinceId: string | number }, District[]>({
    url: ({ provinceId }) => address`${API_BASE}api/common/districtes/${provinceId}`,
  }),
  /** `level`: the service knows what it means; profiles ask for 3. */
  getListSchool: authed<{ districtId: string | number; level: number }, School[]>({
    url: ({ districtId, level }) => address`${API_BASE}api/common/school/${districtId}/${level}`,
  }),
  signOut: timed<OfSender & { deviceId: string }>({
    url: ({ deviceId }) => address`${API_BASE_OAUTH}api/account/sign-out-byid?deviceId=${deviceId}`,
  }),
  getLogoHeaderApi: timed<object, LogoReply>({ url: () => `${API_BRANH}admin/logo` }),
  getListClassStudent: timed<object, StudentClass[]>({
    url: () => `${API_BASE}api/school/class/student`,
  }),
  getAccountStatistic: timed<object, AccountStatistic>({
    url: () => `${API_BASE}api/account/statistic`,
  }),
  fetchListProcessActivity: authed<{ timestamp: number }, ProcessActivity[]>({
    url: ({ timestamp }) => address`${API_BASE}api/account/activity/${timestamp}`,
  }),
  getChartSubjectRequest: orDataError(
    timed<{ subjectId: string; gradeId: string }, SubjectChartData>({
      url: ({ subjectId, gradeId }) =>
        address`${API_BASE}api/account/chart/subject/${subjectId}/${gradeId}`,
    }),
  ),
  getChartContribution: orDataError(
    timed<object, StudyActivityLog>({ url: () => `${API_BASE}api/account/glance` }),
  ),
  getMateryBySubjectId: timed<SubjectOfGrade, MasteryData>({
    url: ({ subjectId, GradeId }) => address`${API_BASE}api/ml/mastery/${subjectId}/${GradeId}`,
  }),
};
