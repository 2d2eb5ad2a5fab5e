import { asList } from '@/store/request/slice';

/** Chapters and lessons as they are taught; the server's own order stays in the list given. */
export const inOrder = <Part extends { order: number }>(parts: readonly Part[] | undefined) =>
  asList(parts).sort((one, other) => one.order - other.order);
