import type { ResultQuestion } from '../test-result/types';

export interface ExamResultQuestion extends ResultQuestion {
  /** Counts from 0. */
  stepIndex?: number;
  /** Counts from 0. */
  indexSection?: number;
}

interface ExamResultEntry {
  typeData?: number;
  indexSection?: number;
  dataStandard?: ExamResultQuestion | null;
  dataMaterial?: {
    data?: ExamResultQuestion[] | null;
    contentHtml?: string;
    codeVideo?: string;
    urlMedia?: string;
  } | null;
}

/** A marked test: its questions with the pupil's answers. */
export interface ExamResultFile {
  data: ExamResultEntry[];
  listSectionName?: string[];
}
