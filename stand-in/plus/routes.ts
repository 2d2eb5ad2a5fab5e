/*
 * Answers two GET requests of a course app from one constant in memory: a list of courses grouped
 * by category, and the chapters and lessons of a single course. Both handlers read `categories`,
 * and the course id links them: the list hands it out and the second path takes it back. Chapter
 * names are stored in teaching order, and lessons are not stored at all but made from those names
 * on each request. Both answers are built as new objects, so the constant stays as written from
 * one request to the next.
 */
import { HttpError } from '../core/reply.ts';
import { routes } from '../core/routes.ts';

/**
 * An `id` must be unique over all categories, not just within its own, because the lookup flattens
 * them and takes the first match. It also becomes part of a file name and of a web path, so it has
 * to fit in a URL. `chapters` stands in teaching order, since `order` is counted from the
 * position. An empty `chapters` is a valid state: such a course counts 0 lessons and is sent with
 * a web address instead.
 */
interface Course {
  id: string;
  name: string;
  hashtags: string[];
  chapters: string[];
}

/**
 * The order here is the order of the list in the answer. A category without courses is kept and
 * goes out with an empty `data`, as the last one does. Both kinds of course may share a category:
 * in the first one three have no chapters, while `hoc-nhom` has 3 and so counts 9 lessons.
 */
const categories: { id: string; categoryName: string; courses: Course[] }[] = [
  {
    id: '660683786d51c2de5a25bbbb',
    categoryName: 'Luyện thi và cuộc thi',
    courses: [
      { id: 'amc', name: 'Toán AMC', hashtags: ['AMC'], chapters: [] },
      { id: 'bebras', name: 'Thách thức tư duy Bebras', hashtags: ['Bebras'], chapters: [] },
      { id: 'ielts', name: 'IELTS từ nền tảng', hashtags: ['IELTS'], chapters: [] },
      {
        id: 'hoc-nhom',
        name: 'Học nhóm hiệu quả',
        hashtags: ['Kĩ năng'],
        chapters: ['Chọn nhóm', 'Chia việc', 'Cùng ôn thi'],
      },
    ],
  },
  {
    id: 'ky-nang',
    categoryName: 'Kĩ năng học tập',
    courses: [
      {
        id: 'ghi-chep',
        name: 'Ghi chép thông minh',
        hashtags: ['Kĩ năng', 'Tự học'],
        chapters: ['Vì sao phải ghi chép', 'Sơ đồ tư duy', 'Thẻ ghi nhớ'],
      },
      {
        id: 'quan-li-thoi-gian',
        name: 'Quản lí thời gian',
        hashtags: ['Kĩ năng'],
        chapters: ['Lập kế hoạch tuần', 'Nghỉ ngơi đúng cách'],
      },
      {
        id: 'thuyet-trinh',
        name: 'Thuyết trình tự tin',
        hashtags: ['Kĩ năng', 'Ngữ văn'],
        chapters: ['Chuẩn bị ý chính', 'Giọng nói và ánh mắt'],
      },
    ],
  },
  { id: 'sap-co', categoryName: 'Sắp ra mắt', courses: [] },
];

/** Each with a video of its own kind: a share link, a bare id, a player's address. */
const PARTS = ['Bài giảng', 'Thực hành', 'Ôn lại'];

/** Latest first, as the real ones come: only `order` tells how they are taught. */
const lessonsOf = (chapter: string, origin = '') => {
  // Matched to `PARTS` by position, so both arrays must grow together: a fourth part without a
  // fourth video would get an undefined `urlLesson`. The numbers are given before the reversal, so
  // a chapter's lessons come out with `order` 3, 2, 1, and 3 still belongs to 'Ôn lại' and the
  // third video. With the default empty `origin` that third address is a path without a host.
  const videos = ['https://vimeo.com/100000001/a1b2c3', 'velmora-2', `${origin}/frames/video/3`];
  return PARTS.map((part, index) => ({
    order: index + 1,
    lessonName: `${part}: ${chapter}`,
    urlLesson: videos[index],
  })).reverse();
};

export const plusRoutes = routes('main', {
  'GET api/my-course/category/:gradeId': {
    // Taking `courses` and `chapters` out before the spread keeps them from being sent under those
    // names: courses go out as `data`, chapters just as a count. For `ghi-chep` that is 3 chapters
    // times 3 parts, so `totalLesson` is 9 and `urlCourse` is empty; for `amc` it is 0, and
    // `urlCourse` ends in `/web/amc`. The grade in the path is not read, so each grade gets the
    // same list.
    handle: ({ origin }) => ({
      status: 1,
      data: categories.map(({ courses, ...category }) => ({
        ...category,
        data: courses.map(({ chapters, ...course }) => ({
          ...course,
          totalLesson: chapters.length * PARTS.length,
          urlThumbnail: `${origin}/storage/learning/course-${course.id}.png`,
          urlCourse: chapters.length ? '' : `${origin}/web/${course.id}`,
        })),
      })),
    }),
  },
  'GET api/my-course/course/:id': {
    handle: ({ params, origin }) => {
      // The path carries no category, hence the flattening before the search. Ids are compared
      // exactly, with case and hyphens.
      const course = categories
        .flatMap(({ courses }) => courses)
        .find(({ id }) => id === params.id);
      // Must come before the answer is built, which reads `course.name` and `course.chapters`; the
      // throw also narrows the type, so no further check is needed below.
      if (!course) throw new HttpError(404, `Không có khoá học "${params.id}"`);
      // Chapters are numbered first and reversed afterwards, so `hoc-nhom` lists 'Cùng ôn thi'
      // with `order` 3 first and 'Chọn nhóm' with 1 last. `reverse` works in place, but here on
      // the new array from `map`; called on `course.chapters` itself it would turn the constant
      // round at each request. A course without chapters is no error: it answers with an empty
      // `listChapter`.
      return {
        status: 1,
        data: {
          imageTeacher: `${origin}/storage/learning/teacher.png`,
          nameTeacher: 'Cô Mai Phương',
          description: `<p><b>${course.name}</b> giúp bạn học ít mà nhớ lâu, mỗi ngày 15 phút.</p>`,
          listChapter: course.chapters
            .map((chapterName, index) => ({
              order: index + 1,
              chapterName,
              listLesson: lessonsOf(chapterName, origin),
            }))
            .reverse(),
        },
      };
    },
  },
});
