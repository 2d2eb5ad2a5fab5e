/** One answered question in the answer file of a PDF homework. */
export interface PdfAnswerRecord {
  /** The question's step. */
  id: string;
  /** Indexes of the chosen letters, 0 for A. */
  optionId?: number[];
  /** Four marks "true", "false" or "" of a right-or-wrong question, or one typed text. */
  optionText?: string[];
  /** Addresses of photos, the newest first. */
  imageAnswer?: string[];
  isSkip: boolean;
  studentDoRight: boolean;
  configId: string;
  stepIndex: number;
  status: number;
}

/** One answered question in the answer file of a homework of question pages. */
export interface AssigmentUserAnswer {
  /** The question's step. */
  id: string | number;
  /** Absent where the page reported none, as are the texts. */
  optionId?: (string | number)[];
  /** An essay is one text of HTML. */
  optionText?: (string | null)[];
  /** The homework's id. */
  configId: string;
  isSkip: boolean;
  /** Counts from 1. */
  stepIndex: number;
  studentDoRight: boolean;
  /** "" without one. */
  linkAnswer: string;
  /** Milliseconds; only on answers that were changed. */
  timeUpdate?: number;
}
