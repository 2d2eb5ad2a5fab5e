interface Window {
  /** Unix seconds. */
  timeStart: number;
  timeEnd: number;
}

export interface MockExamSummary extends Window {
  id: string;
  title: string;
  /** The list shows those with 0. */
  typeContent: number;
  /** 2: under way */
  status: number;
  subjectId: string[];
}

export interface MockExamTest extends Window {
  id: string;
  /** Name of its subject. */
  name: string;
  /** 0 to 6 */
  status: number;
}

export interface MockExamDetail {
  title?: string;
  data?: MockExamTest[];
}

/** A round of a contest such as AMC or Bebras. */
export interface ContestExamRound extends Window {
  id: string;
  title: string;
}

/** The pupil's attempt at one test. */
export interface MockExamTestInfo {
  logId: string;
  /** 0 not started, 1 in progress, 2 finished, 6 finished without score rows */
  status: number;
  title: string;
  totalQuestion: number;
  /** Minutes. */
  duration: number;
  /** Out of 10. */
  score?: number;
  scoreByQuestion?: unknown;
  totalCorrect?: number;
  totalIncorrect?: number;
  /** Seconds. */
  durationDoing?: number;
  htmlPopup?: string;
}

/** Names an attempt and its question file. */
export interface MockExamAttempt {
  idFile: string;
  logId: string;
}
