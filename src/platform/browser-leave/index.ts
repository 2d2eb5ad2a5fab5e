import type { AskBeforeLeaving } from './types';

// Nothing reloads a phone's app under the pupil's fingers.
export const askBeforeLeaving: AskBeforeLeaving = () => () => {};
