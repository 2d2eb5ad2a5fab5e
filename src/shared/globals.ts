import type { TypePermissionViewResult } from './constants/enums';

type Slot<A extends unknown[] = []> = ((...args: A) => void) | undefined;

/**
 * Slots in which one screen leaves a callback or a value for a screen that opens later.
 * The last writer wins; an empty slot means that there is nobody to tell.
 */
interface SharedSlots {
  /** Reload the open class's homework; with true, then act on the assignment of the notification. */
  updateListHomework: Slot<[reopenFromNotification?: boolean]>;
  /** Deadline (Unix seconds) of the assignment last tapped. */
  timeEndInListHomeWork: number | undefined;
  permissionViewResult:
    | (typeof TypePermissionViewResult)[keyof typeof TypePermissionViewResult]
    | undefined;
  /** Filter the laboratory by the subject at this position of the header's drop-down. */
  searchLaborary: Slot<[position: number]>;
  updateVideoRecent: Slot;
  onMessageBM: Slot<[event: unknown]>;
  onMessageReview: Slot<[event: unknown]>;
}

export const Globals: SharedSlots = {
  updateListHomework: undefined,
  timeEndInListHomeWork: undefined,
  permissionViewResult: undefined,
  searchLaborary: undefined,
  updateVideoRecent: undefined,
  onMessageBM: undefined,
  onMessageReview: undefined,
};
