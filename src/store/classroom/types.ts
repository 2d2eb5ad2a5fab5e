/** Times are Unix seconds. */

export interface OnlineClass {
  classId: string;
  className: string;
  teacherName: string;
  gradeName: string;
  subjectCode: string;
  subjectName: string;
}

export interface OnlineClassList {
  count: number;
  /** All classes at once. */
  classList?: OnlineClass[];
}

export interface OnlineClassSchedule {
  scheduleName: string;
  /** 1 on now, 2 over. */
  scheduleStatus?: number;
  start_time: number;
  end_time: number;
  /** Shown on the lesson's row; the meeting itself is `zoomId`. */
  liveStreamCode: string;
  zoomId: string;
  passwordZoom: string;
  teacherName: string;
  /** Video of the replay, when there is one. */
  youTubeCode: string;
  /** Address of the lesson's document. */
  homework: string;
  /** Id of the test that goes with it. */
  homeworkLink: string;
  /** Only in the history: when the pupil came in. */
  joinedDate?: number;
}

export interface ScheduleList {
  count?: number;
  listSchedule?: OnlineClassSchedule[];
}

export interface VirtualClassSchedule {
  scheduleId: string;
  scheduleName: string;
  className: string;
  gradeName: string;
  subjectCode: string;
  startTime: number;
  endTime: number;
  /** Period within the session: 0 morning, 1 afternoon, 2 evening. */
  indexLesson: number;
  session: number;
  /** The one that is there names the meeting app. */
  zoomData?: unknown;
  classinData?: unknown;
}

export interface VirtualClassWeek {
  /** Null where there is none. */
  listSchedule: VirtualClassSchedule[] | null;
  startTime: number;
  endTime: number;
}

export interface JoinReply {
  /** Address of the meeting; without it `message` says why. */
  data?: string;
  message?: string;
}

export interface TubeVideo {
  id: string;
  title: string;
  thumbnail: string;
}

export interface TubeQuery {
  gradeCode: string;
  num_page: number;
  sizePage: number;
}
