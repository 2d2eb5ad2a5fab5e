import type { CodeOf, TypeMarking } from '@/shared/constants/enums';

/** Times are Unix seconds and durations seconds. */

export interface ExamListItem {
  id: string;
  title: string;
  subjectCode: string;
  timeStart: number;
  timeEnd: number;
}

export interface ExamTestItem {
  id: string;
  name: string;
  timeStart: number;
  timeEnd: number;
  status: number;
  /** "ANDROID", "IOS"; a test for neither is taken in the web app. */
  platform?: string[];
}

export interface ExamDetail {
  data: ExamTestItem[];
}

export interface ExamTestConfig {
  examId: string;
}

/** A started attempt; all three ids are needed to open it. */
export type ExamTestStart = Pick<ExamTestInfo, 'idFile' | 'logId' | 'testId'> &
  Partial<ExamTestInfo>;

export interface ExamTestInfo {
  testId: string;
  logId: string;
  idFile: string;
  title: string;
  /** State of the pupil's attempt. */
  status: number;
  startTime: number;
  endTime: number;
  /** The server's clock under two names: players read the first, results the second. */
  serverTime: number;
  timeServer: number;
  duration: number;
  durationDoing: number;
  totalQuestion: number;
  totalCorrect: number;
  totalScore: number;
  isMonitor: boolean;
  typeMarking: CodeOf<typeof TypeMarking>;
  /** 0: only after two thirds of the time. */
  canSubmitAnytime: number;
  viewAnswer: number;
  urlDoing: string;
  fileAnswerUser: string;
  preSignedUrlAnswerUser: string;
  urlDone: string;
}
