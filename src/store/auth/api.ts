import {
  API_BASE_OAUTH,
  CITY_SIGN_ON,
  KIDS_WEB_APP_ORIGIN,
  URL_APP,
  WEB_APP_ORIGIN,
} from '@/shared/settings';
import type { TokenReply } from '../account/types';
import { address } from '../http/address';
import { getHeaders } from '../http/headers';
import { fetchWithMessage, readJson, send } from '../http/transports';
import type { SignInRecord, SignOnCode } from './types';

/** Sign-in calls never throw: what went wrong comes back as an error value. */
const tokenReply = async (
  url: string,
  options: RequestInit,
  refused: string,
): Promise<TokenReply | Error> => {
  try {
    const response = await fetchWithMessage(url, { ...options, headers: getHeaders() });
    if (response.status !== 200) return new Error(`${refused}${response.status}`);
    return await readJson<TokenReply>(response);
  } catch (error) {
    return error as Error;
  }
};

export const loginWithUsername = (record: SignInRecord) =>
  tokenReply(
    `${API_BASE_OAUTH}api/account/login`,
    { method: 'POST', body: JSON.stringify(record) },
    'Error with status ',
  );

export const loginWithSocial = ({ socialType, code, state }: SignOnCode) =>
  tokenReply(
    address`${API_BASE_OAUTH}api/sso/${socialType}/receive-code?code=${code}&state=${state}`,
    { method: 'GET' },
    'Error with status: ',
  );

/** Where the city's sign-on page is. Throws a plain text when the bridge refuses. */
export const loginSsoHCM = async ({ typeAcc }: { typeAcc: string }) => {
  const ask = address`${CITY_SIGN_ON}oauth-sso-hcm?typeAcc=${typeAcc}&redirect=json&open_app=web`;
  // The bridge wants the return address as it stands.
  const response = await send(`${ask}&redirectDomain=${URL_APP}`);
  if (!response.ok) throw `Lỗi ${response.status}`;
  return readJson<{ urlLogin?: string } | null>(response);
};

/** Where the sign-on pages end: the tokens stand in that address. */
export const blockedUrls = [WEB_APP_ORIGIN, KIDS_WEB_APP_ORIGIN];

const originOf = (text: string) => {
  try {
    return new URL(text).origin;
  } catch {
    return undefined;
  }
};

/** By origin: an address may begin with ours and yet belong to somebody else. */
export const shouldBlockRequest = (url: string): boolean => {
  const origin = originOf(url);
  return origin !== undefined && blockedUrls.some(blocked => originOf(blocked) === origin);
};
