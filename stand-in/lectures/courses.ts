/** Lecture courses that the school gives out, and how far each pupil has come in them. */
import type { Context } from '../core/routes.ts';
import type { Step } from '../practice/questions.ts';
import { allCourses, type Course, findCourse, findQuiz } from './lessons.ts';
import { entriesOf } from './quizzes.ts';

const DAY = 86_400;
const MAX_SCORE = 10;
const [TO_DO, STARTED, DONE] = [0, 1, 2];

/**
 * One pupil's state in one course.
 */
export interface CourseWork {
  joined: boolean;
  /** Finished lessons by id, with the score of a quiz. */
  done: Record<string, number>;
  /** Quizzes that were opened, by lesson. */
  started: string[];
  /** Answers of handed-in quizzes, by test. */
  quizzes: Record<string, QuizAnswer[]>;
}

export interface QuizAnswer {
  stepId: string;
  dataOptionId: unknown[];
}

export type Who = Pick<Context, 'db' | 'account' | 'now' | 'origin'>;

/**
 * Makes the record on first use, even when only a list is read. `handInQuiz` writes into the
 * returned object without storing it again, so handing out a copy here would lose its changes. A
 * new course begins as not joined.
 */
export function workOn({ db, account }: Who, { id, isNew }: Pick<Course, 'id' | 'isNew'>) {
  const key = `${account.userId} ${id}`;
  const work: CourseWork = db.lectures.get(key) ?? {
    joined: !isNew,
    done: {},
    started: [],
    quizzes: {},
  };
  db.lectures.set(key, work);
  return work;
}

const chapterList = (who: Who, course: Course) => {
  const { done, started } = workOn(who, course);
  const statusOf = (id: string) => {
    // Checked first, because a finished quiz may still be in `started`. The key decides, so a
    // score of 0 counts as done too.
    if (id in done) return DONE;
    return started.includes(id) ? STARTED : TO_DO;
  };
  return course.chapters.map(({ id, name, lessons }, index) => ({
    chapterId: id,
    index,
    title: `Chương ${index + 1}. ${name}`,
    lessons: lessons.map((lesson, place) => ({
      ...lesson,
      _id: lesson.lessonId,
      index: place,
      name: lesson.title,
      status: statusOf(lesson.lessonId),
      score: Math.round((done[lesson.lessonId] ?? 0) * 10) / 10,
    })),
  }));
};

const summaryOf = (who: Who, course: Course) => {
  const { id, name, of, hasEnded, isBare } = course;
  const lessons = chapterList(who, course).flatMap(chapter => chapter.lessons);
  const done = lessons.filter(({ status }) => status === DONE).length;
  // Midnight UTC in seconds, so that `timeEnd` stays the same for the whole day: 60 days ahead, or
  // 10 days back for an ended course.
  const today = Math.floor(who.now() / 1000 / DAY) * DAY;
  // `progress` is a percentage with one decimal: 1 of 3 lessons gives 33.3. A bare course has
  // neither progress nor thumbnail, and its pass score is 0.
  return {
    _id: id,
    id,
    name,
    description: `<p>${of.teacherName} tuyển chọn bài giảng cho lớp ${of.subCode}.</p>`,
    ...(!isBare && {
      thumbnail: `${who.origin}/storage/learning/${id}.png`,
      progress: Math.round((done / lessons.length) * 1000) / 10,
    }),
    authorName: of.teacherName,
    authorAvatar: '',
    passScore: isBare ? 0 : 5,
    maxScore: MAX_SCORE,
    studentCount: 38,
    subjectCode: of.subjectCode,
    subjectName: of.subjectName,
    gradeName: `Lớp ${who.account.gradeId?.slice(1)}`,
    classSubjectName: of.name,
    timeEnd: today + (hasEnded ? -10 : 60) * DAY,
  };
};

/**
 * An empty subject code keeps all courses.
 */
export const coursesOf = (who: Who, subjectCode: string) =>
  allCourses(who)
    .filter(({ of }) => !subjectCode || of.subjectCode === subjectCode)
    .map(course => summaryOf(who, course));

export const detailOf = (who: Who, id: string) => {
  const course = findCourse(who, id);
  return {
    ...summaryOf(who, course),
    courseId: id,
    status: workOn(who, course).joined ? 1 : 0,
    chapters: chapterList(who, course),
    documents: [
      { title: 'Tài liệu tham khảo', lessons: [{ title: 'Bảng công thức cần nhớ' }] },
      { title: 'Đề ôn tập', lessons: [{ title: 'Đề số 1' }, { title: 'Đề số 2' }] },
    ],
  };
};

/**
 * Both sides become text, so 2 and "2" are equal. Only the first chosen option counts, and a step
 * without an answer is compared as "undefined".
 */
export const isRight = ({ stepId, right }: Step, answers: QuizAnswer[]) =>
  String(answers.find(answer => answer.stepId === stepId)?.dataOptionId[0]) === String(right);

/** The pupil's work on the course of this quiz. */
export const workOnQuiz = (who: Who, testId: string) =>
  workOn(who, findCourse(who, findQuiz(who, testId).courseId));

/**
 * Marks the answers and stores them. 3 right of 4 give 7.5; the score is kept unrounded and
 * `chapterList` rounds it for display. Handing in again replaces the answers and the score, even
 * by a lower one.
 */
export function handInQuiz(who: Who, testId: string, answers: QuizAnswer[]) {
  const work = workOnQuiz(who, testId);
  const steps = entriesOf(testId, who.origin).flatMap(entry => entry.steps);
  const totalCorrect = steps.filter(step => isRight(step, answers)).length;
  const score = (totalCorrect / steps.length) * MAX_SCORE;
  work.quizzes[testId] = answers;
  // This entry is what makes the lesson count as done, and so moves the progress of the course.
  work.done[findQuiz(who, testId).lessonId] = score;
  return { testId, totalCorrect, totalQuestion: steps.length, score };
}
