import { InternationalType } from '@/shared/constants/enums';
import { bebrasLevel, contestCards } from '@/shared/contestCards';
import type { Target } from '@/shared/navigation/routes';
import type { PlusCourse } from '@/store/plus/types';

const statusbar = 'dark-content';

/** Where course cards lead. The home tab and the Plus tab choose among these by rules of their own. */
export const courseTargets = {
  ielts: () => ['Ielts', { statusbar }],
  amc: (_, gradeId) => ['InternalAmc', { item: cardsOf(gradeId).amc, statusbar }],
  bebras: (_, gradeId) => ['InternalBebrash', { item: cardsOf(gradeId).bebras, statusbar }],
  qib: () => [
    'InternationalAmcBebrashCourse',
    { internationalType: InternationalType.qib, codeKnowledge: '', statusbar: 'light-content' },
  ],
  lessons: ({ name, id }) => ['ListMyLearns', { title: name, id, statusbar }],
} satisfies Record<string, (course: PlusCourse, gradeId: string | undefined) => Target>;

/** Without a grade the youngest's are shown. */
const cardsOf = (gradeId: string | undefined) => contestCards(bebrasLevel(gradeId) ?? 0);
