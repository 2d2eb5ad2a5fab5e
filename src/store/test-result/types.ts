import type { TypeAnswer } from '@/shared/constants/playerEnums';
import type { QuestionReply } from '../players/question';

type Id = string | number;

/** What the result itself reads of a question; its page gets the whole record. */
export interface ResultQuestion {
  stepId?: Id;
  typeAnswer?: TypeAnswer;
  /** Absent where nobody marked the answer. */
  rightAnswer?: boolean | 'true' | 'false';
  userOptionText?: (string | null)[];
  numberQuestion?: Id;
  subjectId?: string;
  /** The one on screen. */
  isActive?: boolean;
}

export interface TestDetailReply {
  listQuestion?: QuestionReply<ResultQuestion, 'data'>[];
  totalCorrects?: number;
  totalQuestion?: number;
}
