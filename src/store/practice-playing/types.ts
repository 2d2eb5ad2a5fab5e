import type { Status, TypeAnswer, TypeView } from '@/shared/constants/playerEnums';
import type { QuestionReply } from '../players/question';

type Id = string | number;

/** What the player itself reads of a question; its page gets the whole record. */
export interface PracticeQuestion {
  stepId?: Id;
  id?: Id;
  problemId?: string;
  problemName?: string;
  typeAnswer?: TypeAnswer;
  typeView?: TypeView;
  questionNumber?: Id;
  subjectId?: string;
  /** The practice's counters as of this question. */
  totalCorrects?: number;
  totalIncorrects?: number;
  totalSkip?: number;
  percentComplete?: number;
}

export type QuestionDetail = QuestionReply<PracticeQuestion, 'listStep'>;

export interface PracticeAnswerBody {
  dataOptionId: Id[];
  dataOptionText: (string | null)[];
  problemId: string;
  isSkip: boolean;
  stepId: Id | undefined;
  textAnswer: string;
  /** Only when pupils mark themselves. */
  studentDoRight: boolean | null;
  testId: '';
  /** Address of a recording. */
  urlAudio?: string;
}

/** The page reads the rest of it. */
export interface AnswerResult {
  isAnswer?: boolean;
  isSkip?: boolean;
  /** Of the practice, after this answer. */
  status?: Status;
  nextStepId?: Id;
  percentComplete?: number;
  typeAnswer?: TypeAnswer;
  /** `payload`: JSON text of the pronunciation's marks. */
  speaking?: { payload?: string };
}

export interface PracticeInfo {
  status?: Status;
  stepIdNow?: Id;
  accuracy?: number;
  correctAnswer?: number;
  inCorrectAnswer?: number;
  problemId?: string;
}

export interface PauseStatistics {
  title?: string;
  countQuestionComplete?: number;
  correctAnswer?: number;
  inCorrectAnswer?: number;
  totalSkip?: number;
  percentComplete?: number;
  /** Questions a second. */
  speed?: number;
}

export interface SpokenUpload {
  status?: number;
  data?: { preSignedUrl: string; urlFile: string };
}

export interface BookMarkBody {
  numberQuestion: Id;
  problemId: string;
  testId: '';
  /** The mark that the pupil wants. */
  isBookmark: boolean;
  stepId: Id | undefined;
}

export interface WarningReport {
  describe: string;
  /** 0 to 3 */
  typeError: number;
  linkImg: string;
  GradeId: string | undefined;
  numberQuestion: Id;
  subjectId: string;
}
