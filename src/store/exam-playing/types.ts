import type { CodeOf, TypeMarking } from '@/shared/constants/enums';
import type { TypeAnswer } from '@/shared/constants/playerEnums';
import type { ExamAnswerFile } from '../answers/records';
import type { ExamQuestion, ExamQuestionEntry } from '../players/examQuestions';

type Id = string | number;

/** What the player itself reads of a question; its page gets the whole record. */
export type SchoolQuestion = ExamQuestion<{
  stepId: Id;
  /** Counts from 0. */
  stepIndex: number;
  typeAnswer?: TypeAnswer;
  numberQuestion?: Id;
  subjectId?: string;
  status?: number;
  /** The saved answer, put in when the question is shown. */
  userOptionId?: Id[];
  userOptionText?: (string | null)[];
  imageAnswer?: string[];
}>;

/** The document that holds a test's questions. Without either id it is none. */
export interface ExamQuestionFile {
  testId?: Id;
  examId?: Id;
  data: ExamQuestionEntry<SchoolQuestion>[];
  /** By `indexSection`. */
  listSectionName?: string[];
  /** Goes back as it is when the test is handed in. */
  encrypt?: string;
}

/** What hands a test in. */
export interface ExamSubmitBody extends ExamAnswerFile {
  encrypt: string;
  typeMarkingTest: CodeOf<typeof TypeMarking>;
  encryptUser: '';
  /** Seconds. */
  totalDuration: number;
  totalCorrect: 0;
  totalIncorrect: 0;
  totalScore: 0;
  totalSkip: 0;
}

/** Only `status` 1 means that the server has taken the test; 0 is a refusal, 15 says that it is too early. */
export interface ExamSubmitReply {
  status?: number;
  msg?: string;
  message?: string;
}

export interface AnswerUpload {
  preSignedUrl: string;
  blob: Blob;
  fileType: string;
}
