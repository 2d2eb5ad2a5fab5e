import { row, watchRequests } from '../request/worker';
import * as digitalClassroomApi from './api';
import * as digital from './slice';

/** The services say so when they have nothing to say. An envelope with a bad status is a reply. */
const acceptContent = (reply: unknown): void => {
  if (typeof reply === 'number' || typeof reply === 'boolean') throw new Error(String(reply));
  if (!reply || Object.keys(reply).length === 0) throw new Error(digital.NO_CONTENT);
};

/** Their fields hold one course, quiz or document at a time: the one asked for last. */
const oneForMany = { mode: 'newest' } as const;

const rows = [
  row(digital.homework, { call: digitalClassroomApi.getHomeWork, mode: 'latest' }),
  row(digital.missions, { call: digitalClassroomApi.getMission }),
  row(digital.ielts, { call: digitalClassroomApi.getIELTS }),
  row(digital.courses, { call: digitalClassroomApi.getClassDigital }),
  row(digital.subjects, { call: digitalClassroomApi.getSubjectDigital }),
  row(digital.documents, { call: digitalClassroomApi.getDocumentDigital }),
  row(digital.subjectCourses, { ...oneForMany, call: digitalClassroomApi.getCourseByIdDigital }),
  row(digital.download, { ...oneForMany, call: digitalClassroomApi.getDocumentDigitalApi }),
  row(digital.folders, { call: digitalClassroomApi.getDetailCourseWareApi }),
  row(digital.classDocuments, {
    ...oneForMany,
    call: digitalClassroomApi.getCourseWareDocumentApi,
  }),
  row(digital.course, { ...oneForMany, call: digitalClassroomApi.getInformationApi }),
  row(digital.quiz, { ...oneForMany, call: digitalClassroomApi.getTakeExamApi }),
  row(digital.quizAnswers, { call: digitalClassroomApi.submitAnswerApi }),
  row(digital.quizResult, { ...oneForMany, call: digitalClassroomApi.getExamDoneApi }),
  row(digital.lessonStart, { call: digitalClassroomApi.postApiStart }),
  row(digital.courseJoin, { call: digitalClassroomApi.courseJoinApi }),
  row(digital.timetable, { call: digitalClassroomApi.getTimeTableByCurrentSec, mode: 'latest' }),
];

const topicList = row(digital.topics, {
  ...oneForMany,
  call: digitalClassroomApi.getTopicList,
  success: ({ data }, payload) => digital.topics.success(data, payload),
  rejectWith: digital.topicFailure,
});

export const watchDigitalClassroomAsync = watchRequests([
  ...rows.map(row => ({ ...row, accept: acceptContent })),
  topicList,
]);
