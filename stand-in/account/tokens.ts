import { createHmac, randomUUID, timingSafeEqual } from 'node:crypto';
import type { Account } from './accounts.ts';

// Guards sample accounts in memory only. Fixed, so that a restart signs nobody out.
const SECRET = 'stand-in';
const REFRESH_LIFE = 60 * 86_400;

export interface Claims {
  userId: string;
  /** One sign-in on one device. */
  session: string;
  exp: number;
  iat: number;
  use: 'access' | 'refresh';
  jti: string;
}

/** What the server remembers of a sign-in; absent for those from before a restart. */
export interface Session {
  userId: string;
  /** The only refresh token that still counts. */
  refreshId: string;
  deviceId?: string;
  ended?: boolean;
}

export const sign = (text: string) => createHmac('sha256', SECRET).update(text).digest('base64url');

export const isSigned = (text: string, signature: string) => {
  const expected = Buffer.from(sign(text));
  const given = Buffer.from(signature);
  return expected.length === given.length && timingSafeEqual(expected, given);
};

const encode = (value: unknown) => Buffer.from(JSON.stringify(value)).toString('base64url');

function makeToken(claims: object): string {
  const text = `${encode({ alg: 'HS256', typ: 'JWT' })}.${encode(claims)}`;
  return `${text}.${sign(text)}`;
}

/** The claims of a token that we signed, expired or not. */
export function readToken(token: string): Claims | undefined {
  const [head = '', claims = '', signature = ''] = token.split('.');
  if (!isSigned(`${head}.${claims}`, signature)) return undefined;
  return JSON.parse(Buffer.from(claims, 'base64url').toString());
}

const profileClaims = (account: Account) => ({
  userId: account.userId,
  userName: account.userName,
  DisplayName: account.displayName,
  Role: account.role,
  GradeId: account.gradeId,
  CreateBySchool: account.createBySchool,
  codeApp: account.codeApp,
  PhoneNumber: account.phoneNumber,
  Email: account.email,
  Birthday: account.birthday,
  Avatar: account.avatar,
  ProvinceId: account.provinceId,
  DistrictId: account.districtId,
  SchoolId: account.schoolId,
  IsGodMode: account.isGodMode,
});

/** A new pair for this sign-in; the refresh token given out before stops counting. */
export function issueTokens(
  sessions: Map<string, Session>,
  account: Account,
  lifeInSeconds: number,
  session: string = randomUUID(),
) {
  const iat = Math.floor(Date.now() / 1000);
  const refreshId = randomUUID();
  sessions.set(session, { ...sessions.get(session), userId: account.userId, refreshId });
  const common = { session, iat };
  return {
    access_token: makeToken({
      ...profileClaims(account),
      ...common,
      use: 'access',
      jti: randomUUID(),
      exp: iat + lifeInSeconds,
    }),
    refresh_token: makeToken({
      userId: account.userId,
      ...common,
      use: 'refresh',
      jti: refreshId,
      exp: iat + REFRESH_LIFE,
    }),
  };
}
