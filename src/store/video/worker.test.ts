import { describeRequests } from '../testing/requests';
import { lesson, lessons, older, subjects, subTopics, topics } from './slice';

const topic = { topicId: 1, topicName: 'Phân số' };
const course = { courseId: 'c1', courseIntro: '<p>Học</p>' };

describeRequests('video courses', {
  subjects: {
    action: subjects.action,
    reply: [{ id: 'TOAN', order: 1 }],
    keeps: ({ subjectVideoReducer: { data, loading } }) => [data, loading],
    success: [[{ id: 'TOAN', order: 1 }], false],
    failure: [[], false],
    tells: 'nobody',
  },
  'topics of a course': {
    action: topics.action,
    reply: { topics: [topic], courseDescription: '<p>Học</p>' },
    keeps: ({ videoReducer: { data, courseIntro, isLoading } }) => [data, courseIntro, isLoading],
    success: [[topic], '<p>Học</p>', false],
    failure: [[], '', false],
    tells: 'nobody',
    latest: true,
  },
  'a lesson, which says which': {
    action: lesson.action,
    payload: { idDataTopic: 'b1' },
    reply: { type: 1, data: { url: '1' } },
    keeps: ({ videoReducer: { videoData, videoDataId } }) => [videoData, videoDataId],
    success: [{ type: 1, data: { url: '1' }, idDataTopic: 'b1' }, '1'],
    failure: [{}, ''],
    tells: 'nobody',
    latest: true,
  },
  // An accordion opens when `res` is called, and stays closed after a failure.
  'sub-topics': {
    action: subTopics.action,
    reply: [topic],
    tells: 'res',
    resolved: [],
    latest: true,
  },
  'lessons of a sub-topic': {
    action: lessons.action,
    reply: [{ id: 'b1' }],
    tells: 'res',
    resolved: [],
    latest: true,
  },
  'older: the course of a subject': {
    action: older.course.action,
    reply: [course],
    keeps: ({ videoReducer: { courseId, isLoading } }) => [courseId, isLoading],
    success: ['c1', false],
    failure: ['', false],
    tells: 'res',
  },
  'older: topics': {
    action: older.topics.action,
    reply: [topic],
    keeps: state => state.videoReducer.data,
    success: [topic],
    failure: [],
    tells: 'nobody',
  },
  'older: sub-topics': {
    action: older.subTopics.action,
    reply: [topic],
    tells: 'res',
    resolved: [],
    latest: true,
  },
  'older: lessons': {
    action: older.lessons.action,
    reply: [{ id: 'b1' }],
    tells: 'res',
    resolved: [],
    latest: true,
  },
});
