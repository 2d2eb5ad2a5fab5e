import type { AssignmentItem } from '../school-online/types';

/** Times are Unix seconds. */

export interface SuggestedAssignment extends AssignmentItem {
  title?: string;
  startTime?: number;
  className: string;
  /** The first is the assignment's subject. */
  subjectCode: string[];
}

export interface Subject {
  id: string;
  text: string;
}

export interface AssignedDocument {
  /** Asks for the download address. */
  _id: string;
  id: string;
  name: string;
  typeFile: number;
  timeAssign: number;
  /** The teacher who gave it out. */
  userAssign: string;
  /** Of documents that are links. */
  urlFile?: string;
}

export interface ClassFolder {
  classId: string;
  className: string;
  documentAssign: number;
  lastTimeAssign: number;
}

export interface ClassDocuments {
  className: string;
  document: AssignedDocument[];
}

export interface SignedDownload {
  preSignedUrl: string;
  fileName: string;
  contentType: string;
}

export interface LectureCourse {
  _id: string;
  id: string;
  name: string;
  description: string;
  thumbnail: string;
  authorName: string;
  authorAvatar: string;
  passScore: number;
  maxScore: number;
  studentCount: number;
  /** 0 to 100. */
  progress: number;
  subjectCode: string;
  subjectName: string;
  gradeName: string;
  classSubjectName: string;
  timeEnd: number;
}

export interface LectureLesson {
  _id: string;
  lessonId: string;
  index: number;
  title: string;
  name: string;
  /** 0 not started, 1 started, 2 done */
  status: number;
  score?: number;
  /** How a content lesson is shown; one without an address is a quiz. */
  typeLesson?: number;
  urlFile?: string;
  urlRef?: string;
  url?: string;
  /** The quiz's test. */
  idRef?: string;
}

export interface LectureChapter {
  chapterId: string;
  index: number;
  title: string;
  lessons: LectureLesson[];
}

export interface LectureCourseDetail {
  _id: string;
  /** The forum files the course's topics under it. */
  courseId: string;
  /** 0 while the pupil hasn't joined. */
  status: number;
  chapters: LectureChapter[];
  documents: { title: string; lessons: LectureLesson[] }[];
}

export interface LectureTestQuestion {
  stepId: string;
  /** HTML, as the options' texts. */
  content: string;
  options: { index: number; content: string }[];
}

export interface LectureTestDetail {
  /** 2: done. */
  status: number;
  /** Each holds one question, or a passage with several. */
  dataQuestion: {
    dataStandard?: LectureTestQuestion;
    dataMaterial?: { contentHtml: string; data: LectureTestQuestion[] };
  }[];
}

export interface LectureQuizAnswer {
  stepId: string;
  /** Index of the chosen option, as text. */
  dataOptionId: string[];
  dataOptionText: [];
  dataOptionImage: [];
  studentDoRight: true;
}

export interface LectureResultQuestion {
  stepIndex: number;
  rightAnswer: number;
  question: string;
  options: {
    index: number;
    content: string;
    isAnswer: boolean | number;
    userSelected?: boolean;
  }[];
}

export interface LectureTestResult {
  listQuestion: {
    dataQuestionMaterial?: {
      materialId: string;
      contentHtml: string;
      data: LectureResultQuestion[];
    };
    dataQuestionStandard?: LectureResultQuestion;
  }[];
}

/** The learning-management service's envelope. */
export interface LectureReply<Data = unknown> {
  success?: boolean;
  data: Data;
}

export interface TimetablePeriod {
  /** Number within the session: 0 morning, 1 afternoon, 2 evening. */
  index: number;
  session: number;
  classSubjectId: string;
  classSubjectName: string;
}

/** By class, then by weekday, "Monday" to "Sunday"; null where there is none. */
export interface Timetable {
  dataTimetable: Record<string, Record<string, TimetablePeriod[]>> | null;
}

export interface TimetableLesson {
  /** Titles of the lecture courses that go with the lesson. */
  listAssignLMS: string[];
}

export interface ForumTopic {
  id: string;
  title: string;
}

export interface ForumComment {
  id: string;
  content: string;
  /** User id of its author. */
  owner: string;
  parentId?: string;
  childCount: number;
  hasEdit: boolean;
  created: number;
  displayName: string;
  avatarUrl: string;
}

/** 1 is success. */
export interface ForumReply<Data = undefined> {
  status: number;
  data: Data;
}
