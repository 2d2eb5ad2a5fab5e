import { routes } from '../core/routes.ts';
import { chaptersOf, findChapter, videoOf } from './catalogue.ts';

const TEACHERS = ['Cô Thu Hà', 'Thầy Quang Minh', 'Cô Mai Phương'];

/** Every chapter has one card: its theory, and a lecture. */
function cardOf(chapterId: string) {
  const chapter = findChapter(chapterId);
  const { id, name } = chapter;
  const place = Number(id.split('-')[2]);
  return {
    flashcardId: id,
    title: name,
    content: `<h3>${name}</h3><p>Đọc kĩ định nghĩa, xem một ví dụ có lời giải, rồi tự làm lại ví dụ đó mà không nhìn.</p><ul><li>Nêu điều đã biết và điều cần tìm.</li><li>Chọn công thức hoặc quy tắc phù hợp.</li><li>Kiểm tra lại kết quả.</li></ul>`,
    codeYoutube: videoOf(chapter),
    // Of others, the app knows who speaks.
    author: place % 2 ? undefined : TEACHERS[place % TEACHERS.length],
  };
}

export const flashcardRoutes = routes('main', {
  'GET api/flashcard/detail/:id': { handle: ({ params }) => cardOf(params.id) },
  'GET api/practice/flashcard/detail/:stepId/:id': { handle: ({ params }) => cardOf(params.id) },
  'GET api/flashcard/list/:knowledgeId/1/0/0': {
    handle: ({ params }) => {
      const { subjectId, gradeId } = findChapter(params.knowledgeId);
      return chaptersOf(subjectId, gradeId).map(({ id }) => cardOf(id));
    },
  },
  'GET api/problemHierachy/lectures/:chapterId/1': {
    handle: ({ params }) => [cardOf(params.chapterId)],
  },
});
