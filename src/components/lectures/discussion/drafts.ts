const all = new Map<string, Map<string, string>>();

/**
 * What a pupil has begun to write, by its place. It outlives the screen: a comment may turn out not to
 * have arrived when the pupil has long gone on.
 */
export const draftsOf = (userId = ''): Map<string, string> => {
  const drafts = all.get(userId) ?? new Map<string, string>();
  all.set(userId, drafts);
  return drafts;
};
