import { useState } from 'react';
import { type CodeOf, TypePermissionViewResult } from '@/shared/constants/enums';
import { Globals } from '@/shared/globals';
import { trustedNow } from '@/shared/trustedNow';

export type Permission = CodeOf<typeof TypePermissionViewResult>;

/** Some results wait for the deadline (Unix seconds). One whose deadline nobody knows waits on. */
export const mayViewResult = (
  permission: Permission | undefined,
  deadline: number | undefined,
): boolean =>
  permission !== TypePermissionViewResult.viewExp || trustedNow() > Number(deadline) * 1000;

/**
 * The same for a result screen, of the assignment that was opened last. What the list behind writes
 * afterwards belongs to another one, so both values are read once, when the screen opens.
 */
export const useMayViewResult = (): boolean => {
  const [rule] = useState(() => ({
    permission: Globals.permissionViewResult,
    deadline: Globals.timeEndInListHomeWork,
  }));
  return mayViewResult(rule.permission, rule.deadline);
};
