import { enumError } from '@/shared/constants/enums';
import { API_BASE, API_SCHOOL } from '@/shared/settings';
import { address } from '../http/address';
import { type Endpoint, type OfSender, timed } from '../http/endpoints';
import type { IeltsAssignment } from '../ielts/types';
import type { MissionRecord } from '../missions/types';
import type { ApiResponse } from '../request/types';
import type {
  AssignedDocument,
  ClassDocuments,
  ClassFolder,
  LectureCourse,
  LectureCourseDetail,
  LectureQuizAnswer,
  LectureReply,
  LectureTestDetail,
  LectureTestResult,
  SignedDownload,
  Subject,
  SuggestedAssignment,
  Timetable,
  TimetableLesson,
} from './types';

export * from './forumCalls';

interface OfId {
  id: string;
}

const SCHOOL = `${API_BASE}api/school-online/`;
const FOLDER = `${SCHOOL}document-folder/`;
const LECTURE = `${API_BASE}lms-api/api/Student/`;
/** Milliseconds. These requests and their replies are small. */
const PATIENCE = 20_000;

/** HTTP 204 for a list. Their workers take an empty reply for a failure. */
const nothing = { status: enumError.NoContent };

/** The tab's placeholders wait for these: on a dead line they must end. */
const awaited = <Args extends object, Reply>(
  endpoint: Endpoint<Args & { token?: string | null }>,
) => timed<Args, Reply>({ ...endpoint, timeout: PATIENCE });

export const getHomeWork = awaited<{ size?: number }, ApiResponse<SuggestedAssignment[]>>({
  nothing,
  url: ({ size }) =>
    address`${SCHOOL}assignment/assign-student-suggest?pageIndex=1&pageSize=${size || 5}`,
});
export const getMission = awaited<object, MissionRecord[]>({
  nothing,
  url: () => `${SCHOOL}mission/listmission?maxSize=6`,
});
export const getIELTS = awaited<object, ApiResponse<IeltsAssignment[]>>({
  nothing,
  url: () => `${API_BASE}api/ielts/assignment/student/list-assign`,
});

export const getSubjectDigital = awaited<object, ApiResponse<Subject[]>>({
  nothing,
  url: () => `${API_BASE}api/common/subject`,
});

export const getDocumentDigital = awaited<object, ApiResponse<AssignedDocument[]>>({
  nothing,
  url: () => `${FOLDER}assigned/all`,
});
export const getDetailCourseWareApi = awaited<object, ApiResponse<ClassFolder[]>>({
  nothing,
  url: () => `${FOLDER}student/assigned`,
});
export const getCourseWareDocumentApi = awaited<OfId, ApiResponse<ClassDocuments>>({
  url: ({ id }) => address`${FOLDER}document/${id}`,
});
export const getDocumentDigitalApi = awaited<
  { body: { fileId: string } },
  ApiResponse<SignedDownload>
>({
  method: 'POST',
  url: () => `${FOLDER}download/signed-url`,
  body: ({ body }) => body,
});

/** A pupil waits for these: on a dead line they must end, and a refusal must not pass for a success. */
const lecture =
  <Args extends object, Reply extends LectureReply>(
    endpoint: Endpoint<Args & { token?: string | null }>,
  ) =>
  async (args: Args & { token?: string | null }): Promise<Reply> => {
    const reply = await awaited<Args, Reply>(endpoint)(args);
    if (reply?.success === false) throw new Error('Refused');
    return reply;
  };

export const getCourseByIdDigital = lecture<OfId, LectureReply<LectureCourse[]>>({
  nothing,
  url: ({ id }) => address`${LECTURE}course-assigned?subjectCode=${id}`,
});
export const getClassDigital = ({ token }: { token?: string }) =>
  getCourseByIdDigital({ token, id: '' });
export const getInformationApi = lecture<OfId, LectureReply<LectureCourseDetail>>({
  url: ({ id }) => address`${LECTURE}course-detail/${id}`,
});
export const courseJoinApi = lecture<OfId & { body?: object }, LectureReply<object>>({
  method: 'POST',
  url: ({ id }) => address`${LECTURE}course-join/${id}`,
  body: ({ body }) => body,
});
export const postApiStart = lecture<
  { body: { idChapter: string; idCourse: string; idLesson: string } },
  LectureReply
>({
  method: 'POST',
  url: () => `${LECTURE}lesson/start`,
  body: ({ body }) => body,
});

/** `id` is the lesson's test. */
const quiz = <Reply>(path: string) =>
  lecture<OfId & { body: object }, LectureReply<Reply>>({
    method: 'POST',
    url: ({ id }) => address`${LECTURE}test/${path}/${id}`,
    body: ({ body }) => body,
  });
export const getTakeExamApi = quiz<LectureTestDetail>('detail-doing');
export const getExamDoneApi = quiz<LectureTestResult>('detail-done');
export const submitAnswerApi = lecture<
  OfSender & { body: { testId: string; data: LectureQuizAnswer[] } },
  LectureReply<object>
>({
  method: 'POST',
  url: () => `${LECTURE}test/submit`,
  body: ({ body }) => body,
});

export const getTimeTableByCurrentSec = awaited<{ timeUsing: number }, Timetable>({
  url: ({ timeUsing }) => address`${API_SCHOOL}api/timetable?timeUsing=${timeUsing}`,
});
/** `timestamp` in milliseconds. */
export const getDetailTimeTableSubject = timed<
  { timestamp: number; classId: string; session: number; lessonIndex: number },
  ApiResponse<TimetableLesson>
>({
  timeout: PATIENCE,
  // A lesson without details has an online class all the same.
  anyStatus: true,
  url: ({ timestamp, classId, session, lessonIndex }) =>
    address`${API_SCHOOL}api/timetable/timetable-date/${timestamp}/${classId}/${session}/${lessonIndex}`,
});
