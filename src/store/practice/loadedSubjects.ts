import type { Placeholder, PracticeSubject } from './types';

/** Until the first reply the store's list holds placeholders. */
export const loadedSubjects = (list: readonly (PracticeSubject | Placeholder)[]) =>
  list.filter((subject): subject is PracticeSubject => typeof subject === 'object');
