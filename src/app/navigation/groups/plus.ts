import type { RouteEntry } from '@/shared/navigation/options';

/** Courses, contests, IELTS and live classes. */
export const VelmoraPlus: RouteEntry[] = [];
export const Game: RouteEntry[] = [];
