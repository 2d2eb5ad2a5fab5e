import type { DataStandard } from './contract/question';

/** Drops the fields that the server sent as null, in the options too: null counts as absent. */
export const withoutNulls = (question: DataStandard): DataStandard => ({
  ...present(question),
  ...(Array.isArray(question.options) && { options: question.options.map(present) }),
});

const present = <T extends object>(record: T): T =>
  Object.fromEntries(Object.entries(record).filter(([, value]) => value !== null)) as T;
