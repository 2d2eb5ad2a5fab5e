import { choices } from './kids/choices';
import { inputs } from './kids/inputs';
import { moving } from './kids/moving';
import { tiles } from './kids/tiles';
import type { Sample } from './sample';

/** One sample or more for each template that has a look of its own, named `template65` and so on. */
export const kids: Record<string, Sample> = { ...inputs, ...choices, ...moving, ...tiles };
