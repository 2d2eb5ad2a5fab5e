/** The pupil's attempt at one test of a school exam; other tests have codes of their own. */
export const TestStatus = {
  Todo: 0,
  Doing: 1,
  Finish: 2,
  CheckPoint: 4,
  PendingCheckPointEssay: 6,
  PendingFinish: 7,
  NotYet: 8,
  RetryCheckPoint: 9,
  CheckTeacher: 10,
  LockTeacher: 11,
  NotAnswerUser: 12,
} as const;

export const ExamStatus = {
  NotYet: 0,
  UpComing: 1,
  Starting: 2,
  Doing: 3,
  CheckPoint: 4,
  Finish: 5,
  UnDoing: 6,
} as const;

/** Where an exam or a test stands by the clock. */
export const ExamStatusE = { notYet: 0, doing: 1, finish: 2 } as const;

/** What a pupil may see of a finished test. */
export const ViewAnswerStatus = {
  NotView: 0,
  ViewSummary: 1,
  WhenCompleteTest: 2,
  WhenCompleteExam: 3,
} as const;
