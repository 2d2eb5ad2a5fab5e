import type { MockExamTestInfo } from '../mock-exam/types';
import { asList, failureForms, requestActions, requestReducer } from '../request/slice';
import type { ApiResponse } from '../request/types';
import type { BookGroupRecord, LessonCode } from './types';

const actions = requestActions('', failureForms.error);

export const lessonCode = actions<{ token?: string; id: string }, LessonCode>(
  'POST_ID_QR_REQUEST',
  'POST_ID_QR_SUCCESS',
  'POST_ID_QR_FAILED',
);
export const examDetail = actions<{ token?: string; id: string }, MockExamTestInfo>(
  'GET_EXAM_DETAIL_REQUEST',
  'GET_EXAM_DETAIL_SUCCESS',
  'GET_EXAM_DETAIL_FAILED',
);
export const books = requestActions('', failureForms.text)<
  { token?: string; subjectCode: string; gradeCode: string },
  ApiResponse<BookGroupRecord[]>
>('GET_BOOK_REQUEST', 'GET_BOOK_SUCCESS', 'GET_BOOK_FAILED');

export const { action: postIdQrRequest } = lessonCode;
export const { action: getExamDetailRequest } = examDetail;
export const { action: getBookRequest } = books;

/** No screen reads this slice: it belongs to the store's public shape. */
interface LessonState {
  books: BookGroupRecord[];
  loadingBook: boolean;
}

/** Of the two look-ups only the screen that waits hears the outcome. */
export const lessonReducer = requestReducer<LessonState>({ books: [], loadingBook: true }, on => {
  on(books, {
    busy: 'loadingBook',
    success: ({ data }) => ({ books: asList(data) }),
    failure: { books: [] },
  });
});
