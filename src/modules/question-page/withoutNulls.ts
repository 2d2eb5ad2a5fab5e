import type { DataStandard } from './contract/question';

/** Drops the fields that the server sent as null, also inside options and passage: null is absent. */
export const withoutNulls = (question: DataStandard): DataStandard => ({
  ...present(question),
  ...savedLists(question),
  ...(question.dataMix && { dataMix: present(question.dataMix) }),
  ...(Array.isArray(question.options) && { options: question.options.map(present) }),
});

const present = <T extends object>(record: T): T =>
  Object.fromEntries(Object.entries(record).filter(([, value]) => value !== null)) as T;

/** Some answer files hold a lone value in place of a list. */
const savedLists = ({ userOptionText, userOptionId, imageAnswer }: DataStandard) =>
  Object.fromEntries(
    Object.entries(present({ userOptionText, userOptionId, imageAnswer }))
      .filter(([, value]) => value !== undefined && !Array.isArray(value))
      .map(([name, value]) => [name, String(value) === '' ? [] : [value]]),
  );
