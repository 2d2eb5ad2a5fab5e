import { enumError } from '@/shared/constants/enums';
import { API_BASE } from '@/shared/settings';
import { address } from '../http/address';
import { plain } from '../http/endpoints';
import type { MockExamTestInfo } from '../mock-exam/types';
import type { ApiResponse } from '../request/types';
import type { BookChoice, BookGroupRecord, LessonCode } from './types';

export const lessonSelfStudyApi = {
  getIdQrApi: plain<{ id: string }, LessonCode>({
    url: ({ id }) => address`${API_BASE}api/qrcode/info/${id}`,
    // Nobody has such a code.
    anyStatus: [0],
  }),
  getExamQrlApi: plain<{ id: string }, MockExamTestInfo>({
    url: ({ id }) => address`${API_BASE}api/exam/test/info/${id}`,
  }),
  getBookApi: plain<{ subjectCode: string; gradeCode: string }, ApiResponse<BookGroupRecord[]>>({
    // Its worker takes an empty reply for a failure.
    nothing: { status: enumError.NoContent },
    url: ({ subjectCode, gradeCode }) =>
      address`${API_BASE}api/book-group?subjectCode=${subjectCode}&gradeCode=${gradeCode}`,
  }),
  postBookApi: plain<{ subjectId: string; code: string; body?: object }, BookChoice>({
    method: 'POST',
    url: ({ subjectId, code }) => address`${API_BASE}api/lesson-video/select/${subjectId}/${code}`,
    body: ({ body }) => body,
  }),
};
