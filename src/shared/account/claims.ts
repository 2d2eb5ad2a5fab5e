import { jwtDecode } from 'jwt-decode';

/** What the device reads of an access token. The signature is the server's business. */
export interface AccessTokenClaims {
  userId: string;
  userName?: string;
  DisplayName?: string;
  Role?: string | string[];
  /** "C1" to "C12"; absent while the account has no grade. */
  GradeId?: string;
  CreateBySchool?: number;
  codeApp?: string;
  /** Unix seconds. */
  exp: number;
  iat?: number;
}

/** Throws the decoder's error when the text is no token. */
export const readClaims = (token: string): AccessTokenClaims => jwtDecode<AccessTokenClaims>(token);

export const tryReadClaims = (token: string): AccessTokenClaims | null => {
  try {
    return readClaims(token);
  } catch {
    return null;
  }
};
