import { getListHierachy } from '../practice/api';

export {
  getPracticeBookgroup as getPracticeBookgroupAPI,
  getRecentBySubject as getRecentPracticeAPI,
} from '../practice/api';

/** Without a book the service takes the subject's usual one. */
export const getBookContentsAPI = (asked: {
  gradeId: string;
  subjectId: string;
  bookId?: string;
}) => getListHierachy({ GradeId: asked.gradeId, subjectId: asked.subjectId, id: asked.bookId });
