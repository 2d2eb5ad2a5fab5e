import type { AssignmentContentType, AssignmentType, CodeOf } from '@/shared/constants/enums';

interface AssignmentReport {
  platform: string;
  /** The app's version name. */
  version: string;
  assignmentContentType: CodeOf<typeof AssignmentContentType>;
  assignmentType: CodeOf<typeof AssignmentType>;
  assignId: string;
  assignName: string;
  isBeta: boolean;
}

export interface AssignmentStartRecord extends AssignmentReport {
  action: 'Start' | 'Continue';
}

export interface TrackedAnswer {
  /** The question's step. */
  id: string | number;
  /** The chosen options, or what was written. */
  optionId?: unknown;
  stepIndex: number;
  userSelect: '';
}

export interface AssignmentDoneRecord extends AssignmentReport {
  /** The pupil's answers as the text of their QR code. */
  mobileQrcode: string;
  mobileAnswer: TrackedAnswer[];
  /** What the answer file held; empty when it can't be read. */
  s3Answer: unknown[];
  urlS3?: string;
}

/** An answer record as the device caches it, sent again by hand. */
export interface AssignmentRequestRecord {
  mobileQrcode: '';
  mobileAnswer: [];
  /** The record's answers as JSON text. */
  answerString: string;
  s3Answer: [];
  isBeta: true;
  [cached: string]: unknown;
}
