import { useMemo } from 'react';
import { useAppSelector } from '@/store/hooks';
import { loadedSubjects } from '@/store/practice/loadedSubjects';

/** The subjects of the pupil's grade; none before they have come. */
export const useSubjects = () => {
  const listSubject = useAppSelector(state => state.practice.listSubject);
  return useMemo(() => loadedSubjects(listSubject), [listSubject]);
};
