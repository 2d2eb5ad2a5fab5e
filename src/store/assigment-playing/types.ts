import type { AssignmentContentType, AssignmentType, CodeOf } from '@/shared/constants/enums';
import type { TypeAnswer } from '@/shared/constants/playerEnums';
import type { AssigmentUserAnswer } from '../answers/types';
import type { HomeworkEntry } from '../players/homeworkQuestions';

export type { AssigmentUserAnswer } from '../answers/types';

type Id = string | number;
export type ContentType = CodeOf<typeof AssignmentContentType>;

/** What the player itself reads of a question; its page gets the whole record. */
export interface AssigmentQuestion {
  stepId: Id;
  /** Counts from 0. */
  stepIndex: number;
  /** Absent on the last question. */
  stepNextId?: Id | null;
  typeAnswer?: TypeAnswer;
  numberQuestion?: Id;
  subjectId?: string;
  status?: number;
  /** The saved answer, put in when the question is shown. */
  userOptionId?: Id[];
  userOptionText?: (string | null)[];
  linkAnswer?: string;
  assigmentContenType?: ContentType;
}

/** An attempt under way. Times in Unix seconds. */
export interface AssigmentDoing {
  data: HomeworkEntry<AssigmentQuestion>[];
  name: string;
  logId: Id;
  assignId: string;
  assignmentType: CodeOf<typeof AssignmentType>;
  assignmentContentType: ContentType;
  timeServer: number;
  startTime: number;
  duration: number;
  /** Where the answer file is read. */
  answerUrlPremade: string;
  /** Where it is written, for an hour or so. */
  preSignedUrlAnswer: string;
}

/** The answers of one attempt as this device gave them. The support centre sends them again. */
export interface AssigmentAnswerCache {
  userId: string;
  assignId: string;
  assignName: string;
  platform: string;
  version: string;
  logId: Id;
  assignmentType: CodeOf<typeof AssignmentType>;
  assignmentContentType: ContentType;
  data: AssigmentUserAnswer[];
  urlS3: string;
  /** Milliseconds. */
  lastTimeUpdate: number;
}
