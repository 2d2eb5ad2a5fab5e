export interface VideoSubject {
  id: string;
  name: string;
  order: number;
}

export interface VideoCourse {
  courseId: string;
  courseName: string;
  /** HTML */
  courseIntro: string;
}

/** A topic, or a sub-topic of one; what it holds is loaded when it is opened. */
export interface VideoTopic<Content = unknown> {
  topicId: string | number;
  topicName: string;
  dataTopics?: Content[];
}

export interface VideoLesson {
  id: string;
  title: string;
  name?: string;
}

export type CourseTopic = VideoTopic<VideoTopic<VideoLesson>>;

export interface CourseTopics {
  topics: CourseTopic[];
  courseDescription: string;
}

export interface VideoTopicDetail {
  /** 1 a video, 5 a page of theory */
  type?: number;
  data?: {
    title?: string;
    /** Id at the video service. */
    url?: string;
    /** HTML of a page of theory. */
    content?: string;
  };
}

export interface VideoComment {
  username: string;
  displayName: string;
  avatar: string;
  /** Unix seconds. */
  time: number;
  /** HTML */
  comment: string;
}

export interface VideoLessonSubject {
  id: string;
  text: string;
}

export interface LessonActivity {
  /** See `ActivityType`. */
  activityType: number;
  title: string;
  /** Of a practice, a media lesson or a test. */
  idNumbrook?: string;
  idVideo?: string;
  idTest?: string;
}

export interface TextbookLesson {
  title: string;
  /** 2: done */
  status: number;
  activities: LessonActivity[];
}

export interface TextbookChapter {
  title: string;
  /** 0 to 100 */
  progress: number;
  lessons: TextbookLesson[];
}

/** The course of the textbook series that the pupil chose for a subject. */
export interface TextbookCourse {
  name: string;
  chapters: TextbookChapter[];
}
