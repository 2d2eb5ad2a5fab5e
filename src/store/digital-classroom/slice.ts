import { createAction } from '@reduxjs/toolkit';
import { enumError } from '@/shared/constants/enums';
import type { OfSender } from '../http/endpoints';
import { assignmentsIn } from '../ielts/slice';
import type { IeltsAssignment } from '../ielts/types';
import type { MissionRecord } from '../missions/types';
import { asList, failureForms, requestActions, requestReducer } from '../request/slice';
import type { ApiResponse } from '../request/types';
import type {
  AssignedDocument,
  ClassDocuments,
  ClassFolder,
  ForumReply,
  ForumTopic,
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
} from './types';

const actions = requestActions('', failureForms.error);

interface Signed {
  token?: string;
}
interface OfId extends Signed {
  id: string;
}

export const homework = actions<
  /** Home and classroom share the list: whoever asks for fewer takes the others' away. */
  Signed & { size: number },
  ApiResponse<SuggestedAssignment[]>
>('homework/getHomeWorkRequest', 'homework/getHomeWorkSuccess', 'homework/getHomeWorkFailure');
export const missions = actions<Signed, MissionRecord[]>(
  'mission/getMissionRequest',
  'mission/getMissionSuccess',
  'mission/getMissionFailure',
);

/** The others share their endings. */
const ended = <Args extends object, Reply>(name: string) =>
  actions<Args, Reply>(`${name}_REQUEST`, `${name}_SUCCESS`, `${name}_FAILED`);

export const ielts = ended<Signed, ApiResponse<IeltsAssignment[]>>('GET_IELTS');
export const courses = ended<Signed, LectureReply<LectureCourse[]>>('GET_CLASS_DIGITAL');
export const subjects = ended<Signed, ApiResponse<Subject[]>>('GET_SUBJECT');
export const documents = ended<Signed, ApiResponse<AssignedDocument[]>>('GET_DOCUMENT');
export const subjectCourses = ended<OfId, LectureReply<LectureCourse[]>>('GET_COURSE_BY_ID');
export const download = ended<Signed & { body: { fileId: string } }, ApiResponse<SignedDownload>>(
  'GET_DOCUMENT_DIGITAL',
);
export const folders = ended<Signed, ApiResponse<ClassFolder[]>>('GET_DETAIL_COURSE_WARE');
export const classDocuments = ended<OfId, ApiResponse<ClassDocuments>>('GET_COURSE_WARE_DOCUMENT');
export const course = ended<OfId, LectureReply<LectureCourseDetail>>('GET_INFORMATION');
export const quiz = ended<OfId & { body: object }, LectureReply<LectureTestDetail>>(
  'GET_TAKE_EXAM',
);
export const quizAnswers = ended<
  OfSender & { body: { testId: string; data: LectureQuizAnswer[] } },
  LectureReply<object>
>('SUBMIT_ANSWER');
export const quizResult = ended<OfId & { body: object }, LectureReply<LectureTestResult>>(
  'GET_EXAM_DONE',
);
export const lessonStart = ended<
  Signed & { body: { idChapter: string; idCourse: string; idLesson: string } },
  LectureReply
>('API_START');
export const courseJoin = ended<OfId & { body?: object }, LectureReply<object>>('API_COURSE_JOIN');
export const timetable = ended<Signed & { timeUsing: number }, Timetable>('GET_TIMETABLE');

export const topicFailure = (error: Error) => ({ status: 404, message: String(error) });
export const topics = requestActions('', topicFailure)<
  Signed & { configId: string; topicType: number },
  ForumReply<ForumTopic[]>,
  ForumReply<ForumTopic[]>['data']
>('FETCH_TOPIC_LIST_REQUEST', 'FETCH_TOPIC_LIST_SUCCESS', 'FETCH_TOPIC_LIST_FAILED');

export const { action: getHomeWorkRequest } = homework;
export const { action: getMissionRequest } = missions;
export const { action: getIELTSRequest } = ielts;
export const { action: getClassDigitalRequest } = courses;
export const { action: getSubjectRequest } = subjects;
export const { action: getDocumentRequest } = documents;
export const { action: getCourseById } = subjectCourses;
export const { action: getDocumentDigital } = download;
export const { action: getDetailCourseWare } = folders;
export const { action: getCourseWareDocument } = classDocuments;
export const { action: getInformation } = course;
export const { action: getTakeExam } = quiz;
export const { action: submitAnswer } = quizAnswers;
export const { action: getExamDone } = quizResult;
export const { action: apiStart } = lessonStart;
export const { action: apiCourseJoin } = courseJoin;
export const { action: apiGetTimetable } = timetable;
export const { action: fetchToppicListRequest } = topics;

/** Tells the classroom's screens to load again: each watches for the flag to change. */
export const updateDigitalClassroomScreen = createAction('UPDATE_SCREEN');

/** Null until the first reply. A failure leaves nothing behind, so records have no fields then. */
interface DigitalState {
  isLoading: boolean;
  isLoadingInfor: boolean;
  homeWork: Partial<ApiResponse<SuggestedAssignment[]>> | null;
  mission: MissionRecord[] | null;
  ielts: IeltsAssignment[] | null;
  classDigital: LectureCourse[] | null;
  subject: Subject[] | null;
  document: AssignedDocument[] | null;
  courseById: LectureCourse[] | null;
  courseWare: ClassFolder[] | null;
  infor: Partial<LectureCourseDetail> | null;
  dataTopic: ForumTopic[];
  /** Whose topics these are: the course's `courseId`. */
  topicConfigId: string | undefined;
  isUpdate: boolean;
  // Nothing here reads these: they belong to the store's public shape.
  isLoadingById: boolean;
  isLoadingDigital: boolean;
  isLoadingCourseWare: boolean;
  isLoadingDocumentCourse: boolean;
  isLoadingExam: boolean;
  isLoadingSubmit: boolean;
  isLoadingExamDone: boolean;
  isApiCourseLoading: boolean;
  isTimeTableLoading: boolean;
  documentDigital: Partial<SignedDownload & { fileId: string }> | null;
  documentCourseWare: Partial<ClassDocuments & { classId: string }> | null;
  exam: Partial<LectureTestDetail & { testId: string }> | null;
  submitAnswer: object | null;
  examDone: Partial<LectureTestResult & { testId: string }> | null;
  courseJoin: object | null;
  timetable: Timetable | null;
}

const initialState: DigitalState = {
  isLoading: true,
  isLoadingById: false,
  isLoadingDigital: false,
  isLoadingCourseWare: false,
  isLoadingDocumentCourse: false,
  isLoadingInfor: false,
  isLoadingExam: false,
  isLoadingSubmit: false,
  isLoadingExamDone: false,
  isApiCourseLoading: true,
  isTimeTableLoading: false,
  homeWork: null,
  mission: null,
  ielts: null,
  classDigital: null,
  subject: null,
  document: null,
  courseById: null,
  documentDigital: null,
  courseWare: null,
  documentCourseWare: null,
  infor: null,
  exam: null,
  submitAnswer: null,
  examDone: null,
  courseJoin: null,
  timetable: null,
  dataTopic: [],
  topicConfigId: undefined,
  isUpdate: false,
};

/**
 * What a failure leaves in every field: screens map records too. It is this very list, so that they
 * can tell an outage from a pupil who has nothing.
 */
const NO_ANSWER: never[] = [];
const NOTHING: object = NO_ANSWER;

/** Why a reply without content counts as a failure. */
export const NO_CONTENT = 'Unknow error';

/** A renewal that fails takes nothing out of sight. */
const keep = <Item>(list: Item[] | null): Item[] => (list?.length ? list : NO_ANSWER);

const keepHomework = (homeWork: DigitalState['homeWork']): Partial<DigitalState> => ({
  homeWork: homeWork?.data?.length ? homeWork : NOTHING,
});

/** No list but an outage. Other codes say that the school has none. */
const isError = (reply: { status?: number; data?: readonly unknown[] | null }) =>
  reply.status === enumError.Error && !reply.data?.length;

export const isUnanswered = (field: unknown): boolean => field === NO_ANSWER;

export const digitalReducer = requestReducer(initialState, (on, builder) => {
  on(homework, {
    busy: 'isLoading',
    success: (reply, { homeWork }) =>
      isError(reply)
        ? keepHomework(homeWork)
        : { homeWork: { ...reply, data: asList(reply.data) } },
    failure: (_, { homeWork }) => keepHomework(homeWork),
  });
  on(missions, {
    busy: 'isLoading',
    success: (reply, { mission }) => ({
      mission: isError(reply as object) ? keep(mission) : asList(reply),
    }),
    // The reply is the list itself: without missions it has no content.
    failure: ({ message }, { mission }) => ({
      mission: message === NO_CONTENT ? [] : keep(mission),
    }),
  });
  on(ielts, {
    busy: 'isLoading',
    success: (reply, { ielts }) => ({
      ielts: isError(reply) ? keep(ielts) : assignmentsIn(reply.data),
    }),
    failure: (_, { ielts }) => ({ ielts: keep(ielts) }),
  });
  on(courses, {
    busy: 'isLoading',
    success: (reply, { classDigital }) => ({
      classDigital: isError(reply) ? keep(classDigital) : asList(reply.data),
    }),
    failure: (_, { classDigital }) => ({ classDigital: keep(classDigital) }),
  });
  on(subjects, {
    busy: 'isLoading',
    success: ({ data }) => ({ subject: asList(data) }),
    failure: { subject: [] },
  });
  on(documents, {
    busy: 'isLoading',
    success: (reply, { document }) => ({
      document: isError(reply) ? keep(document) : asList(reply.data),
    }),
    failure: (_, { document }) => ({ document: keep(document) }),
  });
  on(subjectCourses, {
    busy: 'isLoadingById',
    success: ({ data }) => ({ courseById: asList(data) }),
    failure: { courseById: [] },
  });
  on(folders, {
    busy: 'isLoadingCourseWare',
    success: ({ data }) => ({ courseWare: asList(data) }),
    failure: { courseWare: [] },
  });

  // One slot serves many records: each carries the id it was asked for.
  on(download, {
    busy: 'isLoadingDigital',
    success: ({ data }, _, { body }) => ({ documentDigital: { ...data, fileId: body?.fileId } }),
    failure: { documentDigital: NOTHING },
  });
  on(classDocuments, {
    busy: 'isLoadingDocumentCourse',
    success: ({ data }, _, { id }) => ({ documentCourseWare: { ...data, classId: id } }),
    failure: { documentCourseWare: NOTHING },
  });
  on(course, {
    busy: 'isLoadingInfor',
    success: ({ data }) => ({ infor: data ?? NOTHING }),
    // The chapters of a pupil who has just done a lesson stay where they are.
    failure: (_, { infor }, { id }) => ({ infor: infor?._id === id ? infor : NOTHING }),
  });
  on(quiz, {
    busy: 'isLoadingExam',
    success: ({ data }, _, { id }) => ({ exam: { ...data, testId: id } }),
    failure: { exam: NOTHING },
  });
  on(quizResult, {
    busy: 'isLoadingExamDone',
    success: ({ data }, _, { id }) => ({ examDone: { ...data, testId: id } }),
    failure: { examDone: NOTHING },
  });

  on(quizAnswers, {
    busy: 'isLoadingSubmit',
    success: ({ data }) => ({ submitAnswer: data ?? NOTHING }),
    failure: { submitAnswer: NOTHING },
  });
  on(courseJoin, {
    busy: 'isApiCourseLoading',
    success: ({ data }) => ({ courseJoin: data ?? NOTHING }),
    failure: { courseJoin: NOTHING },
  });
  on(timetable, { busy: 'isTimeTableLoading', keeps: 'timetable' });
  on(topics, {
    success: (data, _, { configId }) => ({ dataTopic: asList(data), topicConfigId: configId }),
    failure: (_, { dataTopic, topicConfigId }, { configId }) => ({
      dataTopic: topicConfigId === configId ? dataTopic : [],
      topicConfigId: configId,
    }),
  });
  builder.addCase(updateDigitalClassroomScreen, state => {
    state.isUpdate = !state.isUpdate;
  });
});
