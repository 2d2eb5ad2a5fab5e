import type { PracticeSubject } from '@/store/practice/types';

export const chaptersOf = ({ gradeId, id, name }: PracticeSubject) => ({
  gradeId,
  subjectId: id,
  subjectName: name,
  statusbar: 'dark-content' as const,
});
