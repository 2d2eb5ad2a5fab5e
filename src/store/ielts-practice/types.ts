import type { ApiResponse } from '../request/types';

/** What these services answer; null when the request itself failed. */
export type Answer<Data = unknown> = (ApiResponse<Data> & { totalRecords?: number }) | null;

/** A topic or a question type to filter by. */
export interface IeltsFilter {
  code: string;
  name: string;
}

/** A row of a practice list. The two list services name its fields differently. */
export interface IeltsPracticeItem {
  idPractice?: string;
  practiceId?: string;
  name?: string;
  title?: string;
  /** 0 new, 1 in progress, 2 redo, 3 completed, 4 checkpoint, 5 not yet start, 6 retry checkpoint */
  status: number;
  totalOption?: number;
  totalQuestion?: number;
}

/** The pupil's answers to one step of a material. */
export interface IeltsStepAnswer {
  isSkip: true;
  studentDoRight: null;
  stepId: string;
  dataOptionText: string[];
}

interface IeltsQuestionEntry {
  idMaterial: string;
  /** Position of its step in the material. */
  index: number;
  /** Its number, from 0. */
  indexTitle: number;
  stepId: string;
}

interface AnswerFile {
  /** Where the answers are read, and where they are written. */
  fileAnswerUser: string;
  preSignedUrlAnswerUser: string;
}

/** One block of instructions with its questions. */
export interface IeltsQuestionStep {
  stepId: string;
  /** 11 one choice, 12 drop-downs, 13 some of many, 14 table, 15 typed gaps, 60 list of choices */
  typeView: number;
  /** 52 a flow chart, 54 drop-downs in the passage */
  template?: number;
  /** Numbers of its first and last question, from 0. */
  indexStart: number;
  indexEnd: number;
  numberQuestion?: number;
  question?: string;
  /** What the pupil has answered so far. */
  dataOptionText?: string[];
}

/** A passage or a recording with its steps. */
export interface IeltsMaterial {
  contentHtml?: string;
  urlMedia?: string;
  data: IeltsQuestionStep[];
}

/** A writing task, or what to speak about. */
export interface IeltsWrittenQuestion {
  stepId: string;
  question?: string;
  numberQuestion?: number;
}

/** A step that was handed in. Answers and right answers have one entry a question. */
export interface IeltsResultStep extends IeltsQuestionStep {
  explain?: string;
  userOptionText?: string[];
  answerFreeText?: string[];
  dataAnswer?: { index: number; resultCheck: boolean }[];
}

export interface IeltsResultMaterial extends IeltsMaterial {
  title?: string;
  data: IeltsResultStep[];
}

export interface IeltsWrittenResult extends IeltsWrittenQuestion {
  title?: string;
  /** The essay stands first. */
  userOptionText?: string[];
  /** An example to compare with. */
  explain?: string;
  /** A teacher's band and comment. */
  scoreTeacher?: number;
  script?: string;
}

export interface IeltsResultContent {
  dataMaterial?: IeltsResultMaterial;
  dataStandard?: IeltsWrittenResult;
}

/** Parts, each with its content. */
export type IeltsResultParts = { data: IeltsResultContent[] }[];

export interface IeltsSectionResult {
  typeSection: number | string;
  /** The band; that of writing is `scoreSection`. */
  totalScore?: number;
  scoreSection?: number;
  totalCorrect?: number;
  totalIncorrect?: number;
  questions?: (IeltsQuestionEntry & { partNumber: number; resultCheck?: boolean })[];
  data?: IeltsResultParts;
}

export interface IeltsTestResult {
  name: string;
  sectionListening?: IeltsSectionResult;
  sectionReading?: IeltsSectionResult;
  sectionWriting?: IeltsSectionResult;
}

export interface IeltsContent {
  dataMaterial?: IeltsMaterial;
  dataStandard?: IeltsWrittenQuestion;
}

export interface IeltsPracticeDetail extends AnswerFile {
  idPractice: string;
  /** Skill code, "1" to "6". */
  typePractice: string;
  /** Unix seconds. */
  timeServer: number;
  startTime: number;
  data: { data: IeltsContent[] }[];
  questions: IeltsQuestionEntry[];
}

export interface IeltsSectionDetail extends AnswerFile {
  typeSection: number;
  /** Minutes. */
  duration: number;
  /** Unix seconds. */
  timeServer: number;
  startTimeSection: number;
  urlMedia?: string;
  parts: { questions: IeltsContent[] }[];
  questions: (IeltsQuestionEntry & { partNumber: number })[];
}

export interface SpeakingAIQuestionEntry {
  index: number;
  indexTitle: number | string;
  stepId: string;
  /** 0 to do, 5 done */
  status: number;
}

export interface SpeakingAIPart {
  partIndex: number;
  partTitle: string;
  questionData: SpeakingAIQuestionEntry[];
}

/** Its members whose key begins with "part" are the parts. */
export type SpeakingAIDetail = Record<`part${string}`, SpeakingAIPart>;

export interface SpeakingAIQuestion {
  logQuestionId: string;
  questionId: string;
  status: number;
  /** Seconds. */
  timeAnswerLimit: number;
  content: string;
  modelAnswer: string;
  /** 0 a sound, 2 a YouTube video, 3 one of Vimeo */
  typeContentMedia?: number;
  urlMedia?: string;
}

/** From 0 to 100. */
type SpokenMark = number | { progress: number };

export interface SpeakingAIScore {
  pronunciation: SpokenMark;
  fluency: SpokenMark;
  vocab: SpokenMark;
  grammar: SpokenMark;
}
