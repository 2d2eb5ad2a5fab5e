import { row, watchRequests } from '../request/worker';
import { ieltsApi } from './api';
import { assignments, config, groups, tests, toeflSkills, toeflTests } from './slice';

const latest = { mode: 'latest', settle: 'none' } as const;

/** The first three show a failure as a reply without content. */
export const watchIeltsAsync = watchRequests([
  row(groups, {
    ...latest,
    call: ieltsApi.getGroupIelts,
    failure: () => groups.success({ data: [] }),
  }),
  row(tests, {
    ...latest,
    call: ieltsApi.getDetailIelts,
    failure: () => tests.success({ data: [] }),
  }),
  row(config, {
    ...latest,
    call: ieltsApi.getConfigIelts,
    failure: () => config.success({ data: {} }),
  }),
  row(toeflSkills, { ...latest, call: ieltsApi.problemHierachy }),
  row(toeflTests, { ...latest, call: ieltsApi.category }),
  row(assignments, { ...latest, call: ieltsApi.listAssign }),
]);
