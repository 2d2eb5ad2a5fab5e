import { API_BASE_OAUTH } from '@/shared/settings';
import { authed } from '../http/endpoints';

export interface DeviceRecord {
  deviceType: string;
  deviceId: string;
  deviceVersion: '';
  appVersion: string;
  deviceToken: string | null;
}

export const userApi = {
  active: authed<{ body: DeviceRecord }>({
    method: 'POST',
    url: () => `${API_BASE_OAUTH}api/account/active`,
    body: ({ body }) => body,
  }),
};
