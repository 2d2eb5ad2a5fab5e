/** Video courses: topics, their sub-topics and the lessons of those. */
import { HttpError } from '../core/reply.ts';
import { chaptersOf, findChapter, subjectName, subjectsOf } from '../practice/catalogue.ts';

export const VIDEO = 1;
const THEORY = 5;

export const courseOf = (subjectId: string, gradeId: string) => ({
  courseId: `${subjectId}-${gradeId}`,
  courseName: `${subjectName(subjectId, gradeId)} lớp ${gradeId.slice(1)}`,
  courseIntro: `<p>Học lại từ đầu môn <b>${subjectName(subjectId, gradeId)}</b>: mỗi bài có lí thuyết ngắn, ví dụ có lời giải và một video.</p>`,
});

export const topicsOfCourse = (courseId: string) => {
  const [subjectId = '', gradeId = ''] = courseId.split('-');
  return chaptersOf(subjectId, gradeId).map(({ id, name }) => ({ topicId: id, topicName: name }));
};

export const subTopicsOf = (topicId: string) => {
  const { id, name } = findChapter(topicId);
  return ['Khái niệm', 'Ví dụ có lời giải'].map((part, index) => ({
    topicId: `${id}-${index + 1}`,
    topicName: `${part}: ${name}`,
  }));
};

export const lessonsOf = (topicId: string, subTopicId: string) => {
  const subTopic = subTopicsOf(topicId).find(one => one.topicId === subTopicId);
  if (!subTopic) throw new HttpError(404, `Không có mục "${subTopicId}"`);
  return [
    { id: `${subTopicId}-1`, title: `${subTopic.topicName} (video)`, type: VIDEO },
    { id: `${subTopicId}-2`, title: `${subTopic.topicName} (bài đọc)`, type: THEORY },
  ];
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
