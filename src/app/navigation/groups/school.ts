import type { RouteEntry } from '@/shared/navigation/options';

/** Homework, classes, missions and exams of a school. */
export const School: RouteEntry[] = [];
