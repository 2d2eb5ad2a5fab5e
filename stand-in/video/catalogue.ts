/** Video courses: topics, their sub-topics and the lessons of those. */
import { HttpError } from '../core/reply.ts';
import {
  chaptersOf,
  findChapter,
  subjectName,
  subjectsOf,
  videoOf,
} from '../practice/catalogue.ts';
import { theoryOf, theoryWithVideo } from './theory.ts';

/**
 * The two kinds of lesson: `lessonDetail` answers the first with a `url` and the second with
 * `content`.
 */
const VIDEO = 1;
const THEORY = 5;

/**
 * The id joins subject and grade with a dash, and `topicsOfCourse` splits it there again. The
 * grade loses its first letter in the name: "C9" is shown as "lớp 9".
 */
export const courseOf = (subjectId: string, gradeId: string) => ({
  courseId: `${subjectId}-${gradeId}`,
  courseName: `${subjectName(subjectId, gradeId)} lớp ${gradeId.slice(1)}`,
  courseIntro: `<p>Học lại từ đầu môn <b>${subjectName(subjectId, gradeId)}</b>: mỗi bài có lí thuyết ngắn, ví dụ có lời giải và một video.</p>`,
});

export const topicsOfCourse = (courseId: string) => {
  const [subjectId = '', gradeId = ''] = courseId.split('-');
  return chaptersOf(subjectId, gradeId).map(({ id, name }) => ({ topicId: id, topicName: name }));
};

/**
 * Both ids are built on the chapter's id, so a chapter "X" has the sub-topics "X-1" and "X-2".
 */
export const subTopicsOf = (topicId: string) => {
  const { id } = findChapter(topicId);
  return ['Khái niệm', 'Ví dụ có lời giải'].map((topicName, index) => ({
    topicId: `${id}-${index + 1}`,
    topicName,
  }));
};

/**
 * Looking the sub-topic up under its topic refuses one that belongs elsewhere. Ids grow by one
 * part per level: sub-topic "X-2" holds lessons "X-2-1" to "X-2-3".
 */
export const lessonsOf = (topicId: string, subTopicId: string) => {
  const subTopic = subTopicsOf(topicId).find(one => one.topicId === subTopicId);
  if (!subTopic) throw new HttpError(404, `Không có mục "${subTopicId}"`);
  const { name } = findChapter(topicId);
  return [
    { id: `${subTopicId}-1`, title: `Video: ${name}`, type: VIDEO },
    { id: `${subTopicId}-2`, title: `Bài đọc: ${name}`, type: THEORY },
    { id: `${subTopicId}-3`, title: `Đọc và xem: ${name}`, type: THEORY },
  ];
};

/** A lesson as it is shown; `origin` is where the video service's player stands. */
export const lessonDetail = (
  topicId: string,
  subTopicId: string,
  lessonId: string,
  origin: string,
) => {
  // Called first for its 404, so nothing is put together for a lesson that does not exist.
  const { type, title } = findLesson(topicId, subTopicId, lessonId);
  const chapter = findChapter(topicId);
  const video = videoOf(chapter);
  if (type === VIDEO) return { type, data: { title, url: video } };
  // Both reading lessons have the same type, so only the end of the id tells which one has the
  // player in it. Renumbering in `lessonsOf` must be followed here.
  const content = lessonId.endsWith('-3')
    ? theoryWithVideo(chapter, `${origin}/frames/embed/${video}`)
    : theoryOf(chapter);
  return { type, data: { title, content } };
};

export const findLesson = (topicId: string, subTopicId: string, lessonId: string) => {
  const found = lessonsOf(topicId, subTopicId).find(({ id }) => id === lessonId);
  if (!found) throw new HttpError(404, `Không có bài học "${lessonId}"`);
  return found;
};

/** One course among them belongs to another part of the app: the video grid leaves it out. */
export const videoSubjects = (gradeId: string | undefined) => [
  { id: 'TOANLD', name: 'Toán luyện đề', order: 0 },
  ...subjectsOf(gradeId)
    .map(({ id, name }, index) => ({ id, name, order: index + 1 }))
    .reverse(),
];
