/*
 * Leads a tapped exam to the screen with its tests, or to the offer of the web app while
 * `OPEN_EXAM` is off.
 */
import type { ScreenNavigation } from '@/shared/navigation/screen';
import { OPEN_EXAM } from '@/shared/settings';
import type { ExamListItem } from '@/store/school-exam/types';
import { confirmOpenWeb } from './confirmOpenWeb';

/** What a tap on an exam does, in both lists. */
export const openExam = (
  navigation: Pick<ScreenNavigation, 'navigate'>,
  exam: ExamListItem,
): void => {
  if (!OPEN_EXAM) {
    confirmOpenWeb(exam);
    return;
  }
  // Only these fields travel with the navigation, and `id` goes as `examId`.
  const { id, title, timeStart, timeEnd } = exam;
  navigation.navigate('ExamSchoolProblem', {
    examId: id,
    title,
    timeStart,
    timeEnd,
    statusbar: 'light-content',
  });
};
