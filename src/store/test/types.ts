/** The pupil's state of one test. */
export interface TestInfo {
  testId: string;
  testIdStudent: string;
  title: string;
  nameTest: string;
  /** 0 not started, 1 in progress, 2 finished, 4 being marked */
  status: number;
  countQuestion: number;
  countCorrects: number;
  countIncorrects: number;
  countSkip: number;
  /** Per cent. */
  accuracy: number;
  /** Minutes. */
  duration: number;
}

export interface TestConfigItem {
  testId: string;
  title: string;
  /** Minutes. */
  duration: number;
  /** As in `TestInfo`. */
  status: number;
  /** How often the pupil has taken it. */
  totalAgain?: number;
}

export interface TestSubject {
  id: string;
  name: string;
}

/** An attempt with its questions; carries a `message` instead when there is none. */
export interface TestDetail {
  testId?: string;
  message?: string;
}
