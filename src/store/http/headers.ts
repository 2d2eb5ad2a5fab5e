import { appBuildNumber, appVersionName, platformName } from '@/platform/device-info';

/** The app's own scheme address. Browsers refuse to set it; phones send it. */
export const REFRERER = 'velmorav3://vn.velmora.app';

export const VERSION_CODE_ANDROID = 274;
export const APP_VERSION_CODE =
  platformName === 'ios' ? Number(appBuildNumber) : VERSION_CODE_ANDROID;

export const getVersionName = (): string => appVersionName;
/** Public, unused here. */
export const getBuildNumberAsync = async (): Promise<string> =>
  `${APP_VERSION_CODE}${platformName}`;

export const getHeaders = (
  token?: string | null,
  refreshToken?: string | null,
): Record<string, string> => ({
  'Content-Type': 'application/json',
  Accept: 'application/json',
  Referer: REFRERER,
  ...(token ? { Authorization: `Bearer ${token}` } : undefined),
  ...(refreshToken ? { RefreshToken: `Bearer ${refreshToken}` } : undefined),
  'Accept-Encoding': 'gzip',
});
