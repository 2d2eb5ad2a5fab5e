import type { Sample } from './sample';

/** Kids templates, named `template65` and so on. */
export const kids: Record<string, Sample> = {};
