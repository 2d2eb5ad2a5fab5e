/** What the courses teach: of each chapter a reading, a sheet and a quiz; in one course every kind of lesson. */
import { HttpError } from '../core/reply.ts';
import { classesOf, type SchoolClass } from '../homework/catalogue.ts';
import { chaptersOf } from '../practice/catalogue.ts';
import type { Who } from './courses.ts';

/**
 * A lesson is either a page or file, with typeLesson and one or more addresses, or a quiz, which
 * has idRef and no typeLesson.
 */
export interface Lesson {
  lessonId: string;
  title: string;
  typeLesson?: number;
  urlFile?: string;
  urlRef?: string;
  url?: string;
  /** The test of a quiz. */
  idRef?: string;
}

export interface Course {
  id: string;
  name: string;
  /**
   * The class that the course belongs to; its subjectCode decides which chapters the ordinary
   * courses get.
   */
  of: SchoolClass;
  chapters: { id: string; name: string; lessons: Lesson[] }[];
  /** Nobody has opened it yet. */
  isNew?: boolean;
  hasEnded?: boolean;
  /** Its school gave it no picture and counts no progress. */
  isBare?: boolean;
}

/**
 * Shared with the quizzes, where this id selects the questions with a picture and a passage; any
 * other id gets the steps of stepsOf.
 */
export const GEOMETRY_QUIZ = 'HINH-VE-quiz';

/**
 * Turns a chapter of the catalogue into three lessons. Chapter "X" gives the lessons "X-1", "X-2"
 * and "X-3", and the third points to the quiz "X-quiz".
 */
const usual = (chapter: { id: string; name: string }, origin: string) => {
  // The id becomes one segment of the path, so it is encoded. The page is served by the
  // lectures/:chapterId route.
  const page = `${origin}/web/lectures/${encodeURIComponent(chapter.id)}`;
  const lessons = [
    { title: `Bài giảng: ${chapter.name}`, typeLesson: 1, urlFile: page, urlRef: page },
    { title: 'Phiếu bài tập', typeLesson: 0, urlFile: `${origin}/storage/homework/de-toan-9.pdf` },
    { title: 'Kiểm tra nhanh', idRef: `${chapter.id}-quiz` },
  ];
  return {
    ...chapter,
    lessons: lessons.map((lesson, index) => ({
      ...lesson,
      lessonId: `${chapter.id}-${index + 1}`,
    })),
  };
};

/** One lesson of each `typeLesson`, a chapter without any, and a quiz with pictures and a passage. */
const visual = (origin: string): Course['chapters'] => {
  const sheet = `${origin}/storage/homework/de-toan-9.pdf`;
  // The address sits in urlFile, urlRef or url depending on the kind, and a field beside it may be
  // empty or just "#". The ids are left out because they come from the position below: moving an
  // entry changes the id of those after it.
  const kinds: Omit<Lesson, 'lessonId'>[] = [
    { title: 'Bảng công thức', typeLesson: 0, urlFile: `${sheet}?expires=9&signature=a%2Bb` },
    { title: 'Bài đọc', typeLesson: 1, urlFile: '', urlRef: `${origin}/web/lectures/TOAN-C9-1` },
    { title: 'Phiếu ôn tập', typeLesson: 2, urlRef: '#', url: sheet },
    {
      title: 'Bài luyện trên web',
      typeLesson: 3,
      urlRef: `${origin}/web/lecture-page?kind=practice`,
    },
    {
      title: 'Phim: Parabol',
      typeLesson: 4,
      urlRef: 'https://www.youtube.com/watch?t=5&v=vmParabol01&list=x',
    },
    { title: 'Bài tương tác', typeLesson: 5, urlRef: 'scorm' },
    { title: 'Trang chiếu', typeLesson: 6, urlRef: `${origin}/web/lecture-slides/edit` },
    { title: 'Trang của trường', typeLesson: 7, urlRef: `${origin}/web/lecture-page?kind=school` },
    // Has no page of its own kind: what its file's signed address shows.
    { title: 'Đề cương', typeLesson: 7, urlFile: sheet },
  ];
  // Nine lessons numbered from "TRUC-QUAN-1-1", then a chapter with an empty list, which code that
  // walks the lessons must cope with, then the quiz with pictures.
  return [
    {
      id: 'TRUC-QUAN-1',
      name: 'Mọi cách học',
      lessons: kinds.map((kind, index) => ({ ...kind, lessonId: `TRUC-QUAN-1-${index + 1}` })),
    },
    { id: 'TRUC-QUAN-2', name: 'Sắp có bài', lessons: [] },
    {
      id: 'TRUC-QUAN-3',
      name: 'Hình vẽ',
      lessons: [{ lessonId: 'TRUC-QUAN-3-1', title: 'Kiểm tra: Hình vẽ', idRef: GEOMETRY_QUIZ }],
    },
  ];
};

/**
 * Builds the courses anew from the account at each call, so a change to a returned course is lost
 * with it. What a pupil has done must be kept elsewhere, under the ids, which come out the same
 * each time.
 */
export function allCourses({ account, origin }: Pick<Who, 'account' | 'origin'>): Course[] {
  const classes = classesOf(account);
  const usualOf = (of: SchoolClass) =>
    chaptersOf(of.subjectCode, account.gradeId).map(chapter => usual(chapter, origin));
  // The two extra courses hang on the first class of the list, so the order of classesOf decides
  // which one it is. With no classes the result is empty.
  const [maths] = classes;
  // The order matters to the searches below. The summer course repeats the first chapter of the
  // first class with the same lesson and quiz ids, and because it comes later, a search by such an
  // id ends in the ordinary course.
  return [
    ...classes.map(of => ({
      id: `BG-${of.classId}`,
      name: `${of.subjectName}: bài giảng học kì I`,
      of,
      chapters: usualOf(of),
      isNew: of.subjectCode === 'VATLY',
    })),
    ...(maths
      ? [
          {
            id: `BG-TRUC-QUAN-${maths.subCode}`,
            name: 'Toán trực quan',
            of: maths,
            chapters: visual(origin),
            isBare: true,
          },
          {
            id: `BG-HE-${maths.subCode}`,
            name: 'Toán: ôn tập hè',
            of: maths,
            chapters: usualOf(maths).slice(0, 1),
            hasEnded: true,
          },
        ]
      : []),
  ];
}

/**
 * Throws instead of returning undefined, so callers can go on with the course unchecked.
 */
export const findCourse = (who: Who, id: string): Course => {
  const found = allCourses(who).find(course => course.id === id);
  if (!found) throw new HttpError(404, `Không có khóa bài giảng "${id}"`);
  return found;
};

/** The course and the lesson that this quiz is. */
export const findQuiz = (who: Who, testId: string): { courseId: string; lessonId: string } => {
  for (const { id, chapters } of allCourses(who)) {
    // Lessons that aren't quizzes have no idRef and so can't equal a testId.
    const lesson = chapters.flatMap(({ lessons }) => lessons).find(({ idRef }) => idRef === testId);
    if (lesson) return { courseId: id, lessonId: lesson.lessonId };
  }
  throw new HttpError(404, `Không có bài kiểm tra "${testId}"`);
};

/**
 * Unlike the two searches above it gives undefined for an unknown id, which the caller has to
 * handle. Of lessons with the same id it takes the first.
 */
export const lessonOf = (who: Pick<Who, 'account' | 'origin'>, id: string) =>
  allCourses(who)
    .flatMap(({ chapters }) => chapters.flatMap(({ lessons }) => lessons))
    .find(({ lessonId }) => lessonId === id);
