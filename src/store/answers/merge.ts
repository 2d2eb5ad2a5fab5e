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

/** The document with another list of answers. */
export const withAnswers = (
  document: AnswerDocument,
  answers: readonly StoredAnswer[],
): AnswerDocument => (Array.isArray(document) ? answers : { ...document, data: answers });

export const stepOf = ({ stepId, id }: StoredAnswer) => String(stepId ?? id);

const gapsOf = ({ dataOptionText }: StoredAnswer): string[] =>
  Array.isArray(dataOptionText) ? dataOptionText : [];

interface Merged<Answer> {
  /** The pupil's own answers in their order, then those that only the file has. */
  answers: Answer[];
  /** What of the file's is in them. */
  kept: Answer[];
}

/**
 * The one rule by which two lists of answers become one, question by question: the later answer
 * counts, and of two from the same moment the file's. An answer without a time is older than any
 * other, unless it has just been given: then it counts, and the file only fills the gaps that it
 * leaves open.
 */
export const mergeAnswers = <Answer extends StoredAnswer>(
  own: readonly Answer[],
  file: readonly Answer[],
  { isJustGiven = false } = {},
): Merged<Answer> => {
  const twins = new Map(file.map(answer => [stepOf(answer), answer]));
  const steps = new Set(own.map(stepOf));
  const kept: Answer[] = [];

  const merge = (answer: Answer): Answer => {
    const twin = twins.get(stepOf(answer));
    if (!twin) return answer;
    if (answer.timeUpdate || !isJustGiven) {
      if ((answer.timeUpdate ?? 0) > (twin.timeUpdate ?? 0)) return answer;
      kept.push(twin);
      return twin;
    }
    const gaps = gapsOf(answer);
    const open = gapsOf(twin).map((text, place) => (gaps[place] === '' ? text : ''));
    if (!open.some(Boolean)) return answer;
    kept.push({ ...twin, dataOptionText: open });
    return { ...answer, dataOptionText: gaps.map((text, place) => text || open[place]) };
  };

  const answers = own.map(merge);
  const others = file.filter(answer => !steps.has(stepOf(answer)));
  return { answers: [...answers, ...others], kept: [...kept, ...others] };
};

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
