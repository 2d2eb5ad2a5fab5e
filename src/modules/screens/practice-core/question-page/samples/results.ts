import type { Sample } from './sample';

/** Pages of the result screens. */
export const results: Record<string, Sample> = {};
