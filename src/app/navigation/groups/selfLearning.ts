import { PracticeCorePlaying, TestCorePlaying, TestCoreResult } from '@/modules';
import { LockedScreenOptions, type RouteEntry } from '@/shared/navigation/options';

const options = LockedScreenOptions();

/** Self-study, and the players that every area opens. */
export const SelfLeaning: RouteEntry[] = [
  { name: 'PracticeCorePlaying', component: PracticeCorePlaying, options },
  { name: 'TestCorePlaying', component: TestCorePlaying, options },
  { name: 'TestCoreResult', component: TestCoreResult, options },
];
