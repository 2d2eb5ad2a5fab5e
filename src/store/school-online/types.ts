import type {
  AssignmentContentType,
  AssignmentType,
  CodeOf,
  TypePermissionViewResult,
} from '@/shared/constants/enums';
import type { ApiResponse } from '../request/types';

/** Times are Unix seconds and durations seconds, unless a field says otherwise. */

export interface SchoolClass {
  classId: string;
  name: string;
  /** A short code shown after the name. */
  subCode?: string;
  subjectCode: string;
  teacherName: string;
  listTeacher: { name: string }[];
}

export interface AssignmentItem {
  assignId: string;
  name: string;
  /** 0 to do, 1 doing, 2 handed in, 3 done, 4 not open, 5 paused, 6 and 7 out of time */
  status: number;
  assignmentType: CodeOf<typeof AssignmentType>;
  timeStart: number;
  timeEnd: number;
}

export interface AssignmentInfo {
  name: string;
  status: number;
  assignmentType: CodeOf<typeof AssignmentType>;
  assignmentContentType: CodeOf<typeof AssignmentContentType>;
  duration: number;
  totalQuestion: number;
  totalQuestionView?: number;
  totalCorrect?: number;
  accuracy?: number;
  totalScore?: number;
  permissionViewResult: CodeOf<typeof TypePermissionViewResult>;
  listFile?: string[];
  /** Absent before the first start. */
  logId?: string;
  isExplain?: boolean;
  popup?: { htmlPopup: string };
}

export interface StartedAssignment {
  assignId: string;
  questionId: string;
  status: number;
}

/** What answer sheets read of a question; question pages read the rest. */
export interface AssignmentQuestion {
  stepId: string;
  stepIndex: number;
  typeAnswer: number;
  [pageField: string]: unknown;
}

export interface AssignmentQuestionItem {
  dataStandard?: AssignmentQuestion;
  /** Questions that share a passage, a recording or a film. */
  dataMaterial?: {
    materialId: string;
    contentHtml?: string;
    payload?: string;
    urlMedia?: string;
    codeYoutube?: string;
    data: AssignmentQuestion[];
  };
}

interface Doing {
  name: string;
  logId: string;
  assignmentType: CodeOf<typeof AssignmentType>;
  assignmentContentType: CodeOf<typeof AssignmentContentType>;
  permissionViewResult: CodeOf<typeof TypePermissionViewResult>;
  startTime: number;
  duration: number;
  timeServer: number;
}

export interface AssignmentDoingData extends Doing {
  data: AssignmentQuestionItem[];
  /** Read and write address of the answer file. */
  answerUrlPremade: string;
  preSignedUrlAnswer: string;
}

/** A homework answered with photos. */
export interface PictureDoingData extends Doing {
  assignId: string;
  listFile: string[];
  /** Addresses of the photos handed in so far. */
  listAnswer: string[];
}

export interface ResultQuestion {
  stepId?: string | number;
  stepIndex: number;
  typeAnswer: number;
  userOptionId?: number[];
  userOptionText?: string[];
  userImageAnswer?: string[];
  rightAnswer: boolean;
  percentRight?: number;
  /** The right values of right-or-wrong statements, one for each letter. */
  answerFreeText?: string[];
  score?: number;
  scoreTeacher?: number;
  maxScore?: number;
  contentNoteTeacher?: string;
  status: number;
  indexPart?: number;
}

export interface AssignmentResult {
  name: string;
  /** 4: a picture homework that has been marked. */
  status?: number;
  totalQuestion: number;
  totalCorrect: number;
  totalIncorrect: number;
  totalScore: number;
  accuracy: number;
  /** Questions a second. */
  speed: number;
  duration: number;
  assignmentType: CodeOf<typeof AssignmentType>;
  listFile: string[];
  answerFile?: string;
  fileExplain?: string;
  noteTeacher?: string;
  /** JSON text of the marked pages. */
  jsonData?: string;
  /** `typeData` 0 is one question, any other a material with several. */
  data: {
    typeData?: number;
    dataStandard?: ResultQuestion;
    dataMaterial?: { data?: ResultQuestion[] };
  }[];
}

/** A failed call leaves an error here, which has no `status`. */
export type AssignmentResultDetail = Partial<ApiResponse<AssignmentResult>>;

/** Where a file may go, and where it is found afterwards. */
export interface PresignedUpload {
  preSignedUrl: string;
  urlFile: string;
  /** The type that the address was signed for, where the service chooses it. */
  contentType?: string;
}

export interface UploadRequest {
  /** "jpeg", "png": the part of the type after "/". */
  extensionFile: string;
  fileType: string;
}

export interface SharedFile {
  typeFile: number;
  urlFile: string;
}

export interface SharedFileConfig {
  name: string;
  description: string;
  listFile: SharedFile[];
}

export interface SharedFileSubmission {
  assignClassId: string;
  descriptionAnswer: string;
  listFileAnswer: SharedFile[];
}

export interface SharedFileResult {
  /** 4: marked. */
  status: number;
  totalScore: number;
  listFile: SharedFile[];
  descriptionAnswer: string;
  noteTeacher: string;
}

export interface RemarkScoreRecord {
  assignId: string;
  assignName: string;
  /** The answers' QR code, or an empty text. */
  qrcode: string;
  totalQuestion: number;
  totalCorrect: number;
  totalInCorrect: number;
  score: string;
}
