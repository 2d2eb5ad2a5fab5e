/*
 * Gathers the four sets of samples into one record and passes on the encoders and page renderers
 * that go with them, so that a tool can import all of it from one place.
 */
import { kids } from './kids';
import { mockExams } from './mockExams';
import { results } from './results';
import type { Sample } from './sample';
import { school } from './school';

export { encodeCommand } from '@/shared/messages/codec';
export { encodeExamCommand } from '../contract/examMessages';
export { renderMockExamWaitingPage } from '../exam/question';
export { renderWaitingPage } from '../renderWaitingPage';
export { documentOf } from './sample';

/**
 * On a repeated name the later set silently wins, so names must differ across all four sets.
 */
export const samples: Record<string, Sample> = { ...school, ...kids, ...results, ...mockExams };
