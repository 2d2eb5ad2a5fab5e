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
export type AnswerDocument = readonly StoredAnswer[] | { readonly data: readonly StoredAnswer[] };

export const answersOf = (document: unknown): StoredAnswer[] | undefined => {
  const list = Array.isArray(document) ? document : (document as { data?: unknown } | null)?.data;
  return Array.isArray(list) ? list : undefined;
};

const stepOf = ({ stepId, id }: StoredAnswer) => String(stepId ?? id);

const gapsOf = ({ dataOptionText }: StoredAnswer): string[] =>
  Array.isArray(dataOptionText) ? dataOptionText : [];

/** What of a stored answer stays: a newer one whole, of one without a time the gaps still open. */
const stays = (stored: StoredAnswer, given: StoredAnswer): StoredAnswer | undefined => {
  if (given.timeUpdate) return (stored.timeUpdate ?? 0) > given.timeUpdate ? stored : undefined;
  const gaps = gapsOf(given);
  const open = gapsOf(stored).map((text, place) => (gaps[place] === '' ? text : ''));
  return open.some(Boolean) ? { ...stored, dataOptionText: open } : undefined;
};

const join = (given: StoredAnswer, stored: StoredAnswer): StoredAnswer => {
  if (given.timeUpdate) return stored;
  const texts = gapsOf(stored);
  return { ...given, dataOptionText: gapsOf(given).map((text, place) => text || texts[place]) };
};

/** Stored answers that a new list doesn't replace. */
export const notIn = (stored: StoredAnswer[], given: StoredAnswer[]): StoredAnswer[] => {
  const bySteps = new Map(given.map(answer => [stepOf(answer), answer]));
  return stored.flatMap(answer => {
    const newer = bySteps.get(stepOf(answer));
    return (newer ? stays(answer, newer) : answer) ?? [];
  });
};

/** The document together with what `notIn` kept. */
export const withAnswers = (document: AnswerDocument, kept: StoredAnswer[]): AnswerDocument => {
  const given = answersOf(document);
  if (!given || kept.length === 0) return document;
  const bySteps = new Map(kept.map(answer => [stepOf(answer), answer]));
  const merged = given.map(answer => {
    const stored = bySteps.get(stepOf(answer));
    bySteps.delete(stepOf(answer));
    return stored ? join(answer, stored) : answer;
  });
  const all = [...merged, ...bySteps.values()];
  return Array.isArray(document) ? all : { ...document, data: all };
};
