import { acceptField, acceptList } from '../request/accept';
import { row, watchRequests } from '../request/worker';
import { videoApi } from './api';
import { lesson, lessons, older, subjects, subTopics, topics } from './slice';

/**
 * An accordion opens its section once `res` is called, and reads the content from the slice. After
 * a failure nobody calls it: the section stays closed.
 */
const section = {
  accept: acceptList,
  mode: 'latest',
  settle: 'res',
  resolveWith: () => [],
} as const;

export const watchLessonAsync = watchRequests([
  row(subjects, { call: videoApi.getListSubjectCourseV2, accept: acceptList, settle: 'none' }),
  row(older.course, {
    call: videoApi.getCourseIdFromSubjectId,
    failure: () => older.course.success([]),
    settle: 'res',
  }),
  row(older.topics, {
    call: videoApi.getVideoFormCourseId,
    failure: () => older.topics.success([]),
    settle: 'none',
  }),
  row(lesson, { call: videoApi.getVideoDetailTopic, mode: 'latest', settle: 'none' }),
  row(older.subTopics, {
    ...section,
    call: videoApi.getVideoSubTopic,
    success: (data, { topicId }) => older.subTopics.success({ data, topicId }),
  }),
  row(older.lessons, {
    ...section,
    call: videoApi.getDataVideoTopic,
    success: (data, { topicId, subTopicId }) =>
      older.lessons.success({ data, topicId, subTopicId }),
  }),
  row(topics, {
    call: videoApi.getVideoCourseTopicV2,
    accept: reply => acceptField(reply, 'topics'),
    success: reply =>
      topics.success({ topics: reply.topics, courseIntro: reply.courseDescription ?? '' }),
    failure: () => topics.success({ topics: [], courseIntro: '' }),
    mode: 'latest',
    settle: 'none',
  }),
  row(subTopics, {
    ...section,
    call: videoApi.getVideoCourseSubTopicV2,
    success: (data, { topicId }) => subTopics.success({ data, topicId }),
  }),
  row(lessons, {
    ...section,
    call: videoApi.getDataVideoListTopicV2,
    success: (data, { topicId, subTopicId }) => lessons.success({ data, topicId, subTopicId }),
  }),
]);
