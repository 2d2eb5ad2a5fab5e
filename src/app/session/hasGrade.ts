import type { RootState } from '@/store/registry';

/** Links and messages would lead out of the choice of a grade, which no new pupil may leave without one. */
export const hasGrade = ({ auth, user }: RootState) =>
  auth.isSignIn && Boolean(user.userJwt?.gradeId);
