import { InternationalType } from '@/shared/constants/enums';
import type { Target } from '@/shared/navigation/routes';
import { URL_APP } from '@/shared/settings';
import type { PlusCourse, PlusCourseCategory } from '@/store/plus/types';
import type { ContestCards } from './contests';

const PREFERRED = ['660683786d51c2de5a25bbbb', '62a1c006fc6f3d0e85edf52e'];

export const categoryToShow = (
  categories: readonly PlusCourseCategory[],
): PlusCourseCategory | undefined =>
  categories.find(({ id }) => PREFERRED.includes(id)) ?? categories[0];

const AMC = ['AMC8', 'AMC10', 'AMC'];

type CourseTarget = Target<
  | 'Ielts'
  | 'Toefl'
  | 'InternalAmc'
  | 'InternalBebrash'
  | 'InternationalAmcBebrashCourse'
  | 'ListMyLearns'
>;

/** The screen behind a course card. The Plus tab has a table of its own. */
export const courseTarget = (
  { urlCourse, hashtags: given, name, id }: PlusCourse,
  { amc, bebras }: ContestCards,
): CourseTarget => {
  const statusbar = 'dark-content';
  const hashtags = given ?? [];
  if (urlCourse === `${URL_APP}ielts`) return ['Ielts', { statusbar }];
  if (urlCourse === `${URL_APP}toefl`) return ['Toefl', { statusbar }];
  if (AMC.some(tag => hashtags.includes(tag))) return ['InternalAmc', { item: amc, statusbar }];
  if (hashtags.includes('Bebras')) return ['InternalBebrash', { item: bebras, statusbar }];
  if (hashtags.includes('QIB')) {
    return [
      'InternationalAmcBebrashCourse',
      { internationalType: InternationalType.qib, codeKnowledge: '', statusbar: 'light-content' },
    ];
  }
  return ['ListMyLearns', { title: name, id, statusbar }];
};
