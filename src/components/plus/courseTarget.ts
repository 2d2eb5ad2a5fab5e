import { courseTargets } from '@/components/common/courses/courseTargets';
import type { Target } from '@/shared/navigation/routes';
import type { PlusCourse } from '@/store/plus/types';
import { asList } from '@/store/request/slice';

/** The first word that a hashtag holds decides, as it is written. */
const BY_HASHTAG = [
  ['AMC', courseTargets.amc],
  ['Bebras', courseTargets.bebras],
  ['IELTS', courseTargets.ielts],
  ['QIB', courseTargets.qib],
] as const;

/** The screen behind a card of the Plus tab. What has lessons always shows them. */
export const courseTarget = (course: PlusCourse, gradeId: string | undefined): Target => {
  const { totalLesson, hashtags } = course;
  const found = BY_HASHTAG.find(([word]) => asList(hashtags).some(tag => tag.includes(word)));
  return totalLesson > 0 || !found ? courseTargets.lessons(course) : found[1](course, gradeId);
};
