import { watchRequests } from '../request/worker';
import { ieltsApi } from './api';
import { assignments, config, groups, tests, toeflSkills, toeflTests } from './slice';

const latest = { mode: 'latest', settle: 'none' } as const;

/** The first three show a failure as a reply without content. */
export const watchIeltsAsync = watchRequests([
  {
    ...groups,
    ...latest,
    call: ieltsApi.getGroupIelts,
    failure: () => groups.success({ data: [] }),
  },
  {
    ...tests,
    ...latest,
    call: ieltsApi.getDetailIelts,
    failure: () => tests.success({ data: [] }),
  },
  {
    ...config,
    ...latest,
    call: ieltsApi.getConfigIelts,
    failure: () => config.success({ data: {} }),
  },
  { ...toeflSkills, ...latest, call: ieltsApi.problemHierachy },
  { ...toeflTests, ...latest, call: ieltsApi.category },
  { ...assignments, ...latest, call: ieltsApi.listAssign },
]);
