export type Id = string | number;

/** Servers and records write ids now as numbers, now as text. */
export const isSameId = (one: Id | null | undefined, other: Id | null | undefined): boolean =>
  String(one ?? '') === String(other ?? '');
