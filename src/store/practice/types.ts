export interface PracticeSubject {
  /** Subject code, such as "TOAN". */
  id: string;
  name: string;
  /** "C1" to "C12" */
  gradeId: string;
  /** Practice sections of the subject. */
  countProblem: number;
}

/** Stands in a list of subjects that hasn't been loaded yet. */
export type Placeholder = number;

/** A chapter of a textbook: one node of the practice hierarchy. */
export interface PracticeChapter {
  id: string;
  name: string;
  subjectId: string;
  /** 0 to 100 */
  percentComplete: number;
}

export interface PracticeProblem {
  problemCode: string;
  name: string;
  title?: string;
  /** 0 to 100 */
  percentComplete?: number;
  problemHierachyId: string;
}

export interface PracticeBookGroup {
  id: string;
  /** In the open book list. */
  name: string;
  /** In the closed book picker. */
  title: string;
}

/** The practice of a subject that the pupil left last. */
export interface RecentPractice {
  problemId?: string;
  problemName?: string;
  problemHiearchyName?: string;
  /** 0 to 100 */
  process?: number;
}

/** The pupil's figures for one practice. */
export interface PracticeInfo {
  problemId: string;
  title: string;
  /** 0 to do, 1 doing, 2 done */
  status: number;
  /** Where to resume. */
  stepIdNow: string;
  correctAnswer: number;
  inCorrectAnswer: number;
  /** Per cent. */
  accuracy: number | string;
  pauseCount: number;
  /** Questions a second. */
  speed: number | string;
}

export interface TextbookSubject {
  subjectCode: string;
  subjectName: string;
  gradeCode: string;
}

/** A knowledge card: a page of theory, or a lecture video. */
export interface Flashcard {
  flashcardId: string;
  title: string;
  /** HTML */
  content?: string;
  codeYoutube?: string;
  author?: string;
}

/** An answer to one step of the older practice player. */
export interface PracticeAnswer {
  dataOptionId: string[];
  textAnswer: string;
  problemId: string;
  stepId: string;
  isSkip: boolean;
  dataOptionText?: string[];
  dataTextAnswer?: string[];
}

/** A pupil tells that a question is wrong. */
export interface QuestionReport {
  contentReport: string;
  error: unknown;
  file: unknown;
  gradeId: string;
  numberQuestion: number | string;
  subjectId: string;
}
