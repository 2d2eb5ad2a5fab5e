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
