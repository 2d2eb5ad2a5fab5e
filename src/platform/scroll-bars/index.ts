import type { ShowScrollBars } from './types';

export const showScrollBars: ShowScrollBars = () => {};
