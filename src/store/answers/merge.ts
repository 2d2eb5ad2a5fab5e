/** One answer as any answer file holds it: of a homework, an exam or an IELTS practice. */
export interface StoredAnswer {
  stepId?: string | number;
  /** Homework names the step so. */
  id?: string | number;
  /** Milliseconds. */
  timeUpdate?: number;
  /** One text for each gap of the step; IELTS views write all steps, with "" for open gaps. */
  dataOptionText?: unknown;
}

/** The whole content of an answer file; exams wrap the list in a record. */
export type AnswerDocument<Answer = StoredAnswer> =
  readonly Answer[] | { readonly data: readonly Answer[] };

export const answersOf = (document: unknown): StoredAnswer[] | undefined => {
  const list = Array.isArray(document) ? document : (document as { data?: unknown } | null)?.data;
  // One gap would keep the whole file from being read, and the work from being handed in.
  return Array.isArray(list) ? list.filter(Boolean) : undefined;
};

export const stepOf = ({ stepId, id }: StoredAnswer) => String(stepId ?? id);

export const isSame = (one: unknown, other: unknown) =>
  JSON.stringify(one) === JSON.stringify(other);

const mergeTexts = <Texts>(newer: Texts, older: Texts, base: Texts | undefined): Texts => {
  if (!Array.isArray(newer) || !Array.isArray(older) || newer.length !== older.length) return newer;
  const before = Array.isArray(base) ? base : [];
  const texts = newer.map((text, gap) => (text === (before[gap] ?? '') ? older[gap] : text));
  return texts as Texts;
};

/** Photos of both: the tablet shows the questions, the phone takes the pictures. */
const mergePhotos = <Photos>(newer: Photos, older: Photos, base: Photos | undefined): Photos => {
  if (!Array.isArray(newer) || !Array.isArray(older)) return newer;
  const before: unknown[] = Array.isArray(base) ? base : [];
  const kept = newer.filter(photo => older.includes(photo) || !before.includes(photo));
  const added = older.filter(photo => !newer.includes(photo) && !before.includes(photo));
  return [...kept, ...added] as Photos;
};

/**
 * One question, answered on two devices since both had `base`: each field, of texts each gap, and
 * each photo comes from the one that changed it; from the newer where both did.
 */
export const mergeChanges = <Answer extends StoredAnswer>(
  newer: Answer,
  older: Answer,
  base: Answer | null | undefined,
): Answer => {
  const merged = { ...older, ...newer };
  for (const key in older) {
    if (isSame(newer[key], base?.[key])) merged[key] = older[key];
    else if (key === 'dataOptionText' || key === 'optionText')
      merged[key] = mergeTexts(newer[key], older[key], base?.[key]);
    else if (key === 'imageAnswer') merged[key] = mergePhotos(newer[key], older[key], base?.[key]);
  }
  return merged;
};
