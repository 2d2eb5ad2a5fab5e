import { describeEndpoints } from '../testing/endpoints';
import { withStandIn } from '../testing/standIn';
import { videoApi } from './api';

const world = withStandIn();

const topic = { topicId: 'TOAN-C9-1' };
const subTopic = { ...topic, subTopicId: 'TOAN-C9-1-2' };
const lesson = { ...subTopic, idDataTopic: 'TOAN-C9-1-2-1' };
const lessonPath = 'TOAN-C9-1/TOAN-C9-1-2/TOAN-C9-1-2-1';
const maths = { subjectId: 'TOAN' };
const comment = { ...topic, subtopicId: lesson.subTopicId, idDataTopic: lesson.idDataTopic };

describeEndpoints('videoApi', videoApi, world, {
  getListSubjectCourse: { sends: 'GET main/api/school-online/videocourse/subjects' },
  getListSubjectCourseV2: { sends: 'GET main/api/video-course/subjects' },
  getListSubjectVideoCourseV2: { sends: 'GET main/api/lesson-video/list-subject' },
  getCourseIdFromSubjectId: {
    sends: 'GET main/api/school-online/videocourse/GetVideoCourse?subjectId=TOAN',
    given: [maths],
  },
  getVideoFormCourseId: {
    sends: 'GET main/api/video-course/topic/TOAN-C9',
    given: [{ courseId: 'TOAN-C9' }],
  },
  getVideoCourseTopicV2: {
    sends: 'GET main/api/video-course/topic-v2/TOAN-C9',
    given: [{ courseId: 'TOAN-C9' }],
    reply: { topics: expect.arrayContaining([expect.objectContaining(topic)]) },
  },
  getVideoSubTopic: {
    sends: 'GET main/api/video-course/sub-video-topic/TOAN-C9-1',
    given: [topic],
  },
  getVideoCourseSubTopicV2: {
    sends: 'GET main/api/video-course/sub-video-topic/TOAN-C9-1',
    given: [topic],
  },
  getDataVideoTopic: {
    sends: 'GET main/api/video-course/list-video-topic/TOAN-C9-1/TOAN-C9-1-2',
    given: [subTopic],
  },
  getDataVideoListTopicV2: {
    sends: 'GET main/api/video-course/list-video-topic/TOAN-C9-1/TOAN-C9-1-2',
    given: [subTopic],
    reply: [{ id: lesson.idDataTopic }, {}, {}],
  },
  getVideoDetailTopic: {
    sends: `GET main/api/video-course/detail-video-topic/${lessonPath}`,
    given: [lesson],
    reply: { type: 1, data: { url: expect.any(String) } },
  },
  getVideoCourseToSubject: {
    sends: 'GET main/api/lesson-video/doing/TOAN',
    given: [maths],
    reply: { data: { name: 'Kết nối tri thức' } },
  },
  getVideoCourseBySubjectGradeId: {
    sends: 'GET main/api/video-course/video-course/TOAN?gradeId=C9',
    given: [{ ...maths, gradeId: 'C9' }],
    reply: [{ courseId: 'TOAN-C9' }],
  },
  getDataCommentVideo: {
    sends: `GET main/api/video-course/list-comment/${lessonPath}`,
    given: [lesson],
    reply: {
      comments: expect.arrayContaining([[expect.objectContaining({ displayName: 'Bảo Ngọc' })]]),
    },
  },
  createDataComment: {
    sends: 'POST main/api/video-course/create-comment',
    given: [{ ...comment, comment: 'a < b &\n<b>đậm</b>' }],
    // Others see it as HTML, so what was typed must stay text.
    body: { ...comment, comment: '<p>a &lt; b &amp;<br>&lt;b&gt;đậm&lt;/b&gt;</p>' },
    reply: { _id: expect.any(String) },
  },
});
