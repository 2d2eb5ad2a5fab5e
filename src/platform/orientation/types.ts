export type Orientation = 'portrait' | 'landscape' | 'free';

/** Never throws: a screen that can't be turned is shown as it is. */
export type LockOrientation = (orientation: Orientation) => void;
