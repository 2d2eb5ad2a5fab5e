import { kids } from './kids';
import { results } from './results';
import type { Sample } from './sample';
import { school } from './school';

export { encodeCommand } from '@/shared/messages/codec';
export { renderWaitingPage } from '../renderWaitingPage';
export { documentOf } from './sample';

export const samples: Record<string, Sample> = { ...school, ...kids, ...results };
