/*
 * Answers what depends on a pupil's school: the classes and the logo. Only accounts created by the
 * one sample school get content; others get an empty list or a false status.
 */
import { routes } from '../core/routes.ts';

const SAMPLE_SCHOOL = 12;

export const schoolClassRoutes = routes('main', {
  'GET api/school/class/student': {
    handle: ({ account }) => {
      if (account.createBySchool !== SAMPLE_SCHOOL || !account.gradeId) return [];
      // "C9" becomes "9", which gives the class id "lop-9a1".
      const grade = account.gradeId.slice(1);
      return [
        { classId: `lop-${grade}a1`, className: `Lớp ${grade}A1`, gradeId: account.gradeId },
        { classId: `clb-toan-${grade}`, className: 'Câu lạc bộ Toán', gradeId: account.gradeId },
      ];
    },
  },
});

export const schoolLogoRoutes = routes('qel', {
  'GET admin/logo': {
    handle: ({ account, origin }) =>
      account.createBySchool === SAMPLE_SCHOOL
        ? { status: true, url: `${origin}/storage/school/${SAMPLE_SCHOOL}/logo.png` }
        : { status: false },
  },
});
