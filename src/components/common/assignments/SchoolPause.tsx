import type { SchoolPauseProps } from './types';

/** The card of one assignment. */
export const SchoolPause = (_: SchoolPauseProps) => null;
