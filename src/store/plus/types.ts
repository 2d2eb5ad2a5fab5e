export interface PlusCourse {
  id: string;
  name: string;
  totalLesson: number;
  hashtags: string[] | null;
  urlThumbnail: string;
  urlCourse?: string;
}

export interface PlusCourseCategory {
  id: string;
  categoryName: string;
  data: PlusCourse[];
}

export interface PlusLesson {
  order: number;
  lessonName: string;
  /** A share link, a player address or a bare video id. */
  urlLesson: string;
}

export interface PlusCourseDetail {
  imageTeacher: string;
  nameTeacher: string;
  /** HTML */
  description: string;
  listChapter: { order: number; chapterName: string; listLesson: PlusLesson[] }[];
}
