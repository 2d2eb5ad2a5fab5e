import { courseTargets } from '@/components/common/courses/courseTargets';
import type { Target } from '@/shared/navigation/routes';
import { URL_APP } from '@/shared/settings';
import type { PlusCourse, PlusCourseCategory } from '@/store/plus/types';

const PREFERRED = ['660683786d51c2de5a25bbbb', '62a1c006fc6f3d0e85edf52e'];

export const categoryToShow = (
  categories: readonly PlusCourseCategory[],
): PlusCourseCategory | undefined =>
  categories.find(({ id }) => PREFERRED.includes(id)) ?? categories[0];

const AMC = ['AMC8', 'AMC10', 'AMC'];

/** The screen behind a course card. The Plus tab has rules of its own. */
export const courseTarget = (course: PlusCourse, gradeId: string | undefined): Target => {
  const hashtags = course.hashtags ?? [];
  if (course.urlCourse === `${URL_APP}ielts`) return courseTargets.ielts();
  if (course.urlCourse === `${URL_APP}toefl`) return ['Toefl', { statusbar: 'dark-content' }];
  if (AMC.some(tag => hashtags.includes(tag))) return courseTargets.amc(course, gradeId);
  if (hashtags.includes('Bebras')) return courseTargets.bebras(course, gradeId);
  return hashtags.includes('QIB') ? courseTargets.qib() : courseTargets.lessons(course);
};
