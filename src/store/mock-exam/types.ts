import type { TypeAnswer } from '@/shared/constants/playerEnums';

type Id = string | number;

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

/** A question as question files and graded results hold it. All HTML is the server's. */
export interface MockExamQuestion {
  stepId: Id;
  /** Place in the test, from 0. */
  stepIndex: number;
  /** Its number in the bank of all questions. */
  numberQuestion?: Id;
  typeAnswer: TypeAnswer;
  typeView?: number;
  template?: number;
  /** 3: to be read only. */
  typeMarking?: number;
  content?: string;
  options?: { idOption?: Id; content?: string; userSelected?: boolean }[];
  userOptionText?: (string | null)[];
}

/** A passage or a sound that questions share. */
export interface MockExamMaterial<Question = MockExamQuestion> {
  contentHtml?: string;
  materialId?: Id;
  typeData?: Id;
  urlMedia?: string;
  codeYoutube?: string;
  data?: Question[];
}

interface Entry<Question> {
  /** 1: a material group. */
  typeData?: Id;
  dataStandard?: Question | null;
  dataMaterial?: MockExamMaterial<Question> | null;
}

/** The question file of a test. */
export interface MockExamConfigFile {
  testId: string;
  examId: string;
  name: string;
  /** Seconds above 240, else minutes. */
  duration: number;
  totalQuestion: number;
  /** An entry's own passage and sound belong to its own question. */
  data?: (Entry<MockExamQuestion> & Pick<MockExamMaterial, 'contentHtml' | 'urlMedia'>)[];
}

/** One question of a test, with what its group shares. */
export interface MockExamQuestionEntry extends Omit<MockExamMaterial, 'data'> {
  dataStandard: MockExamQuestion;
}

export interface MockExamDoneQuestion extends MockExamQuestion {
  rightAnswer?: boolean;
  userOptionId?: Id[] | null;
  userTextAnswer?: string | null;
  answerOptionId?: Id[] | null;
  answerFreeText?: (string | null)[] | null;
  imageAnswer?: string[] | null;
  /** Stands in for an absent `content`, as `explainQuestion` does for `explain`. */
  question?: string;
  explain?: string;
  explainQuestion?: string;
  contentMedia?: string;
  contentNoteTeacher?: string;
  flashcardId?: string | null;
  reasonText?: string;
  reasonImage?: string;
}

/** The graded result of an attempt. */
export interface MockExamDoneFile {
  /** No list: the answers may not be read yet. */
  data?:
    | (Entry<MockExamDoneQuestion> & {
        /** Its `payload` goes before its `contentHtml`. */
        dataMaterial?: { payload?: string } | null;
      })[]
    | null;
  totalQuestion?: number;
  totalCorrect?: number;
  score?: number;
  /** Seconds. */
  duration?: number;
}

export interface MockExamStepAnswer {
  stepId: Id;
  /** At most one, as are the texts but for rows of true or false. */
  dataOptionId: string[];
  dataOptionText: string[];
  imageAnswer: string[];
  /** As it was when the question was first left. */
  isSkip: boolean;
  studentDoRight: true;
}

/** What is handed in: an attempt and its answers. The services want the fields in this order. */
export interface MockExamAnswerRecord {
  testId: string;
  logId: string;
  idFile: string;
  data: MockExamStepAnswer[];
}
