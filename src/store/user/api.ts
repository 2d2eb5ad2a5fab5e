import { getDeviceId, platformName } from '@/platform/device-info';
import { API_BASE_OAUTH } from '@/shared/settings';
import { deviceStorage } from '@/shared/storage/deviceStorage';
import type { DeviceRegistration, TokenReply } from '../account/types';
import { address } from '../http/address';
import { authed, timed } from '../http/endpoints';
import { APP_VERSION_CODE } from '../http/headers';
import { fetchTimeout, readJson } from '../http/transports';

interface Owner {
  userName: string;
  passWord: string;
  token: string;
}

/** Deletes the account for good. This service wants to know the device from its headers. */
const removeAccountApi = async ({ userName, passWord, token }: Owner): Promise<TokenReply> => {
  const headers = {
    'Content-Type': 'application/json',
    Accept: 'application/json',
    Authorization: `Bearer ${token}`,
    'app-version': String(APP_VERSION_CODE),
    'device-id': await getDeviceId(),
    'device-token': (await deviceStorage.getFCMToken()) ?? '',
    'device-type': platformName,
  };
  return readJson(
    await fetchTimeout(`${API_BASE_OAUTH}api/account/delete`, {
      method: 'DELETE',
      headers,
      body: JSON.stringify({ passWord, userName }),
    }),
  );
};

export const userAccountApi = {
  accountActive: authed<{ body: DeviceRegistration }>({
    method: 'POST',
    url: () => `${API_BASE_OAUTH}api/account/active`,
    body: ({ body }) => body,
  }),
  changeGrade: timed<{ gradeId: string }, TokenReply>({
    method: 'PUT',
    url: ({ gradeId }) => address`${API_BASE_OAUTH}api/account/profile/grade?gradeId=${gradeId}`,
    body: 'none',
    anyStatus: true,
  }),
  removeAccountApi,
};
