/** Lecture courses that the school gives out: each chapter has a reading, an exercise sheet and a quiz. */
import { HttpError } from '../core/reply.ts';
import type { Context } from '../core/routes.ts';
import { classesOf, type SchoolClass } from '../homework/catalogue.ts';
import { chaptersOf } from '../practice/catalogue.ts';
import { type Step, stepsOf } from '../practice/questions.ts';

const DAY = 86_400;
const MAX_SCORE = 10;
const [TO_DO, DONE] = [0, 2];

export interface CourseWork {
  joined: boolean;
  /** Finished lessons by id, with the score of a quiz. */
  done: Record<string, number>;
  /** Answers of handed-in quizzes, by test. */
  quizzes: Record<string, QuizAnswer[]>;
}

export interface QuizAnswer {
  stepId: string;
  dataOptionId: unknown[];
}

export type Who = Pick<Context, 'db' | 'account' | 'now' | 'origin'>;

const courseId = ({ classId }: SchoolClass) => `BG-${classId}`;

export const findCourse = ({ account }: Who, id: string): SchoolClass => {
  const found = classesOf(account).find(one => courseId(one) === id);
  if (!found) throw new HttpError(404, `Không có khóa bài giảng "${id}"`);
  return found;
};

/** Nobody has opened the last course yet. */
export function workOn({ db, account }: Who, id: string): CourseWork {
  const key = `${account.userId} ${id}`;
  const work = db.lectures.get(key) ?? {
    joined: !id.startsWith('BG-VATLY'),
    done: {},
    quizzes: {},
  };
  db.lectures.set(key, work);
  return work;
}

const quizOf = (chapterId: string) => `${chapterId}-quiz`;

const lessonsOf = (who: Who, course: SchoolClass, chapter: { id: string; name: string }) => {
  const { done } = workOn(who, courseId(course));
  const page = `${who.origin}/web/lectures/${encodeURIComponent(chapter.id)}`;
  const lessons = [
    { title: `Bài giảng: ${chapter.name}`, typeLesson: 1, urlFile: page, urlRef: page },
    {
      title: 'Phiếu bài tập',
      typeLesson: 0,
      urlFile: `${who.origin}/storage/homework/de-toan-9.pdf`,
    },
    { title: 'Kiểm tra nhanh', idRef: quizOf(chapter.id) },
  ];
  return lessons.map((lesson, index) => {
    const lessonId = `${chapter.id}-${index + 1}`;
    return {
      ...lesson,
      _id: lessonId,
      lessonId,
      index,
      name: lesson.title,
      status: lessonId in done ? DONE : TO_DO,
      score: done[lessonId] ?? 0,
    };
  });
};

const chapterList = (who: Who, course: SchoolClass) =>
  chaptersOf(course.subjectCode, who.account.gradeId).map((chapter, index) => ({
    chapterId: chapter.id,
    index,
    title: `Chương ${index + 1}. ${chapter.name}`,
    lessons: lessonsOf(who, course, chapter),
  }));

const summaryOf = (who: Who, course: SchoolClass) => {
  const id = courseId(course);
  const lessons = chapterList(who, course).flatMap(chapter => chapter.lessons);
  const done = lessons.filter(({ status }) => status === DONE).length;
  return {
    _id: id,
    id,
    name: `${course.subjectName}: bài giảng học kì I`,
    description: `<p>${course.teacherName} tuyển chọn bài giảng cho lớp ${course.subCode}.</p>`,
    thumbnail: `${who.origin}/storage/learning/${id}.png`,
    authorName: course.teacherName,
    authorAvatar: '',
    passScore: 5,
    maxScore: MAX_SCORE,
    studentCount: 38,
    progress: Math.round((done / lessons.length) * 100),
    subjectCode: course.subjectCode,
    subjectName: course.subjectName,
    gradeName: `Lớp ${who.account.gradeId?.slice(1)}`,
    classSubjectName: course.name,
    timeEnd: Math.floor(who.now() / 1000 / DAY) * DAY + 60 * DAY,
  };
};

export const coursesOf = (who: Who, subjectCode: string) =>
  classesOf(who.account)
    .filter(one => !subjectCode || one.subjectCode === subjectCode)
    .map(one => summaryOf(who, one));

export const detailOf = (who: Who, id: string) => {
  const course = findCourse(who, id);
  return {
    ...summaryOf(who, course),
    courseId: id,
    status: workOn(who, id).joined ? 1 : 0,
    chapters: chapterList(who, course),
    documents: [{ title: 'Tài liệu tham khảo', lessons: [] }],
  };
};

/** The course whose quiz this is. */
export const courseOfQuiz = (who: Who, testId: string): string => {
  const found = classesOf(who.account).find(one =>
    chaptersOf(one.subjectCode, who.account.gradeId).some(({ id }) => quizOf(id) === testId),
  );
  if (!found) throw new HttpError(404, `Không có bài kiểm tra "${testId}"`);
  return courseId(found);
};

export const isRight = ({ stepId, right }: Step, answers: QuizAnswer[]) =>
  String(answers.find(answer => answer.stepId === stepId)?.dataOptionId[0]) === String(right);

export function handInQuiz(who: Who, testId: string, answers: QuizAnswer[]) {
  const work = workOn(who, courseOfQuiz(who, testId));
  const steps = stepsOf(testId);
  const totalCorrect = steps.filter(step => isRight(step, answers)).length;
  const score = (totalCorrect / steps.length) * MAX_SCORE;
  work.quizzes[testId] = answers;
  work.done[testId.replace(/quiz$/, '3')] = score;
  return { testId, totalCorrect, totalQuestion: steps.length, score };
}
