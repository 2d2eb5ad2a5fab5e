import { readClaims, tryReadClaims } from '@/shared/account/claims';

/** What the access token says of the user, as the screens read it. */
export interface UserClaims {
  userId?: string;
  userName?: string;
  displayName?: string;
  /** "C1" to "C12"; absent while the account has no grade. */
  gradeId?: string;
  createBySchool?: number;
  codeApp?: string;
  role?: string | string[];
  email?: string;
  phoneNumber?: string;
  birthday?: string;
  avatar?: string;
  provinceId?: string | number;
  districtId?: string | number;
  schoolId?: string | number;
  isGodMode?: unknown;
  exp?: number;
  iat?: number;
}

const lowerFirstLetters = (value: unknown): unknown => {
  if (Array.isArray(value)) return value.map(lowerFirstLetters);
  if (value === null || typeof value !== 'object') return value;
  return Object.fromEntries(
    Object.entries(value).map(([key, inner]) => [
      key.charAt(0).toLowerCase() + key.slice(1),
      lowerFirstLetters(inner),
    ]),
  );
};

/** The token mixes "userId" with "GradeId": here every key begins with a small letter. */
export const normalizeClaims = (claims: object) => lowerFirstLetters(claims) as UserClaims;

/** Throws when the text is no token. */
export const claimsOf = (token: string | undefined) => normalizeClaims(readClaims(token ?? ''));

export const tryClaimsOf = (token: string | undefined): UserClaims | null => {
  const claims = tryReadClaims(token ?? '');
  return claims && normalizeClaims(claims);
};
