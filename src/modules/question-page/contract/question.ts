import type { AssignmentContentType, CodeOf } from '@/shared/constants/enums';
import type { TypeAnswer, TypeView } from '@/shared/constants/playerEnums';

/** Which player or result screen a page is built for. */
export const WebViewType = { Assigment: 0, School: 1, Default: 2, MockExam: 3 } as const;
export type WebViewType = CodeOf<typeof WebViewType>;

export type PageMode = {
  /** The player checks every answer at once. */
  isPractice?: boolean;
  webViewType?: WebViewType;
  /** `TypeMarking`: 3 (view only) makes the page read-only. */
  typeMarking?: number | string | null;
  /** Of a chosen option, in a mock exam. */
  colorAnswer?: string;
};

export type Id = number | string;

export type OptionRecord = {
  /** 0 is an id like any other. */
  idOption?: Id;
  /** Stands in for an absent `idOption`. */
  id?: Id;
  /** HTML of the server, as is `content`, which stands in for an empty name. */
  name?: string;
  content?: string;
  userSelected?: boolean;
};

export type DataMix = {
  contentHtml?: string;
  urlMedia?: string;
  codeVideo?: string;
  codeYoutube?: string;
};

/** One question as its pages read it. Servers send null for many an absent field. */
export type DataStandard = {
  stepId?: Id;
  typeAnswer?: TypeAnswer;
  typeView?: TypeView;
  /** Number of the kids template. */
  template?: number;
  /** HTML of the server, as are `content` and the two explanations. */
  question?: string;
  content?: string;
  options?: OptionRecord[];
  userOptionText?: (string | null)[];
  userOptionId?: Id[];
  answerOptionId?: Id;
  answerFreeText?: (string | null)[];
  /** Absent while unchecked. */
  rightAnswer?: boolean | 'true' | 'false';
  explainQuestion?: string;
  explain?: string;
  questionNumber?: Id;
  numberQuestion?: Id;
  subjectId?: string;
  assigmentContenType?: CodeOf<typeof AssignmentContentType>;
  linkAnswer?: string;
  imageAnswer?: string[];
  dataMix?: DataMix;
  questionUrlSpeech?: string;
  indexSection?: number;
  sectionName?: string;
  index?: number;
  stepIndex?: number;
  bookMarkStatus?: boolean;
  statusStep?: number;
  score?: number;
  scoreTeacher?: number;
  maxScore?: number;
  scoreOption?: { score?: number; maxScore?: number };
  porblemStatus?: number;
};
