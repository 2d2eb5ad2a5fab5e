import type { CodeOf, TypePermissionViewResult } from './constants/enums';

type Slot<A extends unknown[] = []> = ((...args: A) => void) | undefined;

/**
 * Slots in which one screen leaves a callback or a value for a screen that opens later. The last
 * writer wins; nobody empties a slot; an empty one means that there is nobody to tell.
 *
 * No new ones: route parameters, the store and `useOnReturn` do the same and can be followed.
 */
interface SharedSlots {
  /**
   * Reloads the open class's homework; with true, it then opens the assignment of the notification.
   * Set by the homework list. Called by homework results, and by what hands in shared files.
   */
  updateListHomework: Slot<[reopenFromNotification?: boolean]>;
  /**
   * Deadline (Unix seconds) of the assignment last tapped.
   * Set by every list of homework. Read by the assignment modal and the homework results.
   */
  timeEndInListHomeWork: number | undefined;
  /**
   * Whether the assignment last opened shows its result.
   * Set by the assignment modal. Read by the homework results.
   */
  permissionViewResult: CodeOf<typeof TypePermissionViewResult> | undefined;
  /**
   * Filters the laboratory by the subject at this position of the header's drop-down.
   * Set by the laboratory. Called by `HeaderBack`.
   */
  searchLaborary: Slot<[position: number]>;
}

export const Globals: SharedSlots = {
  updateListHomework: undefined,
  timeEndInListHomeWork: undefined,
  permissionViewResult: undefined,
  searchLaborary: undefined,
};
