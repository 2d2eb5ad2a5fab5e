import type { AccessTokenClaims } from '../account/claims';

const part = (value: object) => Buffer.from(JSON.stringify(value)).toString('base64url');

/** A readable access token; an hour to live unless said otherwise. */
export const tokenWith = (claims: Partial<AccessTokenClaims> = {}, secondsLeft = 3_600): string =>
  [
    part({ alg: 'HS256' }),
    part({
      userId: 'u1',
      Role: 'STUDENT',
      GradeId: 'C9',
      exp: Math.floor(Date.now() / 1000) + secondsLeft,
      ...claims,
    }),
    'signature',
  ].join('.');
