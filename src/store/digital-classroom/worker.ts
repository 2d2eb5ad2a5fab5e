import { type RequestRow, watchRequests } from '../request/worker';
import * as digitalClassroomApi from './api';
import * as digital from './slice';
import type { ForumReply, ForumTopic } from './types';

/** The services say so when they have nothing to say. An envelope with a bad status is a reply. */
const acceptContent = (reply: unknown): void => {
  if (typeof reply === 'number' || typeof reply === 'boolean') throw new Error(String(reply));
  if (!reply || Object.keys(reply).length === 0) throw new Error('Unknow error');
};

/** Their fields hold one course, quiz or document at a time: the one asked for last. */
const oneForMany = { mode: 'newest' } as const;

const rows: RequestRow[] = [
  { ...digital.homework, call: digitalClassroomApi.getHomeWork, mode: 'latest' },
  { ...digital.missions, call: digitalClassroomApi.getMission },
  { ...digital.ielts, call: digitalClassroomApi.getIELTS },
  { ...digital.courses, call: digitalClassroomApi.getClassDigital },
  { ...digital.subjects, call: digitalClassroomApi.getSubjectDigital },
  { ...digital.documents, call: digitalClassroomApi.getDocumentDigital },
  { ...digital.subjectCourses, ...oneForMany, call: digitalClassroomApi.getCourseByIdDigital },
  { ...digital.download, ...oneForMany, call: digitalClassroomApi.getDocumentDigitalApi },
  { ...digital.folders, call: digitalClassroomApi.getDetailCourseWareApi },
  { ...digital.classDocuments, ...oneForMany, call: digitalClassroomApi.getCourseWareDocumentApi },
  { ...digital.course, ...oneForMany, call: digitalClassroomApi.getInformationApi },
  { ...digital.quiz, ...oneForMany, call: digitalClassroomApi.getTakeExamApi },
  { ...digital.quizAnswers, call: digitalClassroomApi.submitAnswerApi },
  { ...digital.quizResult, ...oneForMany, call: digitalClassroomApi.getExamDoneApi },
  { ...digital.lessonStart, call: digitalClassroomApi.postApiStart },
  { ...digital.courseJoin, call: digitalClassroomApi.courseJoinApi },
  { ...digital.timetable, call: digitalClassroomApi.getTimeTableByCurrentSec, mode: 'latest' },
];

const topicList: RequestRow = {
  ...digital.topics,
  ...oneForMany,
  call: digitalClassroomApi.getTopicList,
  success: ({ data }: ForumReply<ForumTopic[]>, payload) => digital.topics.success(data, payload),
  rejectWith: digital.topicFailure,
};

export const watchDigitalClassroomAsync = watchRequests([
  ...rows.map(row => ({ ...row, accept: acceptContent })),
  topicList,
]);
