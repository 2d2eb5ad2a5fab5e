/** What a printed lesson code stands for. */
export interface LessonCode {
  /** 0: no such code */
  status: number;
  message?: string;
  data?: {
    /** 1 a test, 2 an exam test, 3 a video lesson */
    type: number;
    configId: string;
  };
}

/** One textbook series of a subject. */
export interface BookGroupRecord {
  /** Series code, such as "KNTT". */
  id: string;
  text: string;
  icon: string;
}

export interface BookChoice {
  success?: boolean;
}
