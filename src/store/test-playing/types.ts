import type { QuestionReply } from '../players/question';

type Id = string | number;

/** One cell of the strip. */
export interface TestQuestionEntry {
  stepId: Id;
  /** Counts from 0. */
  index: number;
  /** 1 answered, 2 marked for later */
  status: number;
}

/** What the player itself reads of a question; its page gets the whole record. */
export interface TestQuestion {
  stepId?: Id;
  /** Unix seconds. */
  endTimeByTest?: number;
  /** The server's clock when it served the question, in Unix seconds. */
  serverTime?: number;
  numberQuestion?: Id;
  subjectId?: string;
  /** What the server has of an earlier answer. */
  userOptionId?: Id[];
  userOptionText?: (string | null)[];
}

export type TestQuestionDetail = QuestionReply<TestQuestion, 'datas'> & { stepId?: Id };

export interface TestAnswerBody {
  stepId: Id | undefined;
  dataOptionId: Id[];
  dataOptionText: (string | null)[];
  isSkip: boolean;
}

/** Nothing at the end of the test, or no next question in it. */
export type TestAnswerReply = { stepid?: Id } | null;

export interface TestReviewLaterReply {
  stepId?: Id;
  /** 2 and 4: marked for later */
  statusStep?: number;
}
