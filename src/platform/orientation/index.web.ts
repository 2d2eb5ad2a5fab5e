import type { LockOrientation } from './types';

// Browsers turn only what fills the whole screen.
export const lockOrientation: LockOrientation = () => {};
