import type { MissionTestTask } from '@/store/missions/types';
import { asList } from '@/store/request/slice';

type Category = MissionTestTask['testCategory'][number];

export interface TestGroup {
  category: Category;
  tests: MissionTestTask[];
}

/** By the narrowest category, in the order in which these come first. A test without one is left out. */
export const groupTests = (tests: MissionTestTask[]): TestGroup[] => {
  const groups = new Map<string, TestGroup>();
  for (const test of tests) {
    const category = asList(test.testCategory).at(-1);
    if (!category) continue;
    const group = groups.get(category.testCategoryId) ?? { category, tests: [] };
    group.tests.push(test);
    groups.set(category.testCategoryId, group);
  }
  return [...groups.values()];
};
