import { seedAccounts } from '../account/accounts.ts';
import { chaptersOf, problemsOf, subjectsOf } from '../practice/catalogue.ts';

/** A few marked questions in the first chapters of every subject but the last. */
export const seedBookmarks = () =>
  new Map(
    seedAccounts().map(({ userId, gradeId }) => {
      const problems = subjectsOf(gradeId)
        .slice(0, -1)
        .flatMap(({ id }) => chaptersOf(id, gradeId).slice(0, 2))
        .flatMap(chapter => problemsOf(chapter).slice(0, 2));
      return [userId, new Map(problems.map(({ code }) => [code, new Set([1, 3])]))];
    }),
  );

/** Tests whose marked questions count to a chapter: enough for three pages. */
export const markedTests: Record<string, string[]> = {
  'TOAN-C9-2': [11, 12, 13, 14].map(set => `KT-TOAN-C9-${set}`),
};
