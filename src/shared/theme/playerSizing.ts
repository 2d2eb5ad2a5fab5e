import { isPad } from '@/platform/device-info';

/**
 * Whether a player or question page takes its tablet sizes. Only iPads do; most other screens ask
 * the `isIpad` of the constants, which is true for every tablet.
 */
export const isIpad = (): boolean => isPad;
