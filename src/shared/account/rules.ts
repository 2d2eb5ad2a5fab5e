import { tryReadClaims } from './claims';

type Maybe<T> = T | null | undefined;

/** Accounts that a school created, for the school family of apps. */
export const isSchool = (createBySchool: Maybe<number | string>, codeApp: Maybe<string>): boolean =>
  Number(createBySchool) > 0 && String(codeApp ?? '').toUpperCase() === 'SCHOOL';

export const isSchoolUser = (token: string): boolean => {
  const claims = tryReadClaims(token);
  return claims !== null && isSchool(claims.CreateBySchool, claims.codeApp);
};

/** The server may send one role as text or several as a list. */
export const isTeacher = (role: Maybe<string | string[]>): boolean =>
  role?.includes('TEACHER') === true && !role.includes('STUDENT');

/** Primary school: grades 1 to 5. */
export const isKidsAccount = (gradeId: Maybe<string>): boolean =>
  gradeId ? Number.parseInt(gradeId.replace('C', ''), 10) < 6 : false;

export interface LowerCasedClaims {
  createBySchool?: number | string;
  codeApp?: string;
  isGodMode?: unknown;
}

const GOD_MODE: unknown[] = [1, true, '1', 'True', 'true'];

/** May this user change grade by themselves? */
export const accessGrade = (claims: Maybe<LowerCasedClaims>): boolean =>
  !isSchool(claims?.createBySchool, claims?.codeApp) || GOD_MODE.includes(claims?.isGodMode);
