import type { CodeOf } from '@/shared/constants/enums';

/** How a step is answered: its `typeView`. Page scripts have a function for each. */
export const StepKind = {
  Choice: 11,
  DropDowns: 12,
  Several: 13,
  Table: 14,
  Gaps: 15,
  ChoiceLists: 60,
} as const;
export type StepKind = CodeOf<typeof StepKind>;
