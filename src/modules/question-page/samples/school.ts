import type { Sample } from './sample';
import { awkward } from './school/awkward';
import { choices, statements } from './school/choices';
import { written } from './school/written';

/** Questions of grades 3 to 12, some for each answer kind and page mode. */
export const school: Record<string, Sample> = { ...choices, ...awkward, ...statements, ...written };
