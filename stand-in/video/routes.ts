/*
 * Serves the video courses, going down from subjects through topics and sub-topics to single
 * lessons, and the comments under a lesson. The course data is worked out from the ids in the
 * request, so only comments are kept, in `db.comments` under the lesson's id. Both comment routes
 * fall back to `firstComments` until somebody has posted.
 */
import { randomUUID } from 'node:crypto';
import { routes } from '../core/routes.ts';
import {
  courseOf,
  findLesson,
  lessonDetail,
  lessonsOf,
  subTopicsOf,
  topicsOfCourse,
  videoSubjects,
} from './catalogue.ts';
import { firstComments } from './comments.ts';

export const videoRoutes = routes('main', {
  'GET api/video-course/subjects': { handle: ({ account }) => videoSubjects(account.gradeId) },
  'GET api/school-online/videocourse/subjects': {
    handle: ({ account }) => videoSubjects(account.gradeId),
  },
  'GET api/school-online/videocourse/GetVideoCourse': {
    query: ['subjectId'],
    // The reply is a list of one course. The grade is the account's here, while the route below
    // takes it from the query.
    handle: ({ query, account }) => [courseOf(query.get('subjectId') ?? '', account.gradeId ?? '')],
  },
  'GET api/video-course/video-course/:subjectId': {
    query: ['gradeId'],
    handle: ({ params, query }) => [courseOf(params.subjectId, query.get('gradeId') ?? '')],
  },
  'GET api/video-course/topic/:courseId': {
    handle: ({ params }) => topicsOfCourse(params.courseId),
  },
  'GET api/video-course/topic-v2/:courseId': {
    handle: ({ params }) => {
      // Split in the same way as in `topicsOfCourse`, because `courseOf` wants the two parts and
      // not the id.
      const [subjectId = '', gradeId = ''] = params.courseId.split('-');
      return {
        topics: topicsOfCourse(params.courseId),
        courseDescription: courseOf(subjectId, gradeId).courseIntro,
      };
    },
  },
  'GET api/video-course/sub-video-topic/:topicId': {
    handle: ({ params }) => subTopicsOf(params.topicId),
  },
  'GET api/video-course/list-video-topic/:topicId/:subTopicId': {
    handle: ({ params }) => lessonsOf(params.topicId, params.subTopicId),
  },
  'GET api/video-course/detail-video-topic/:topicId/:subTopicId/:lessonId': {
    handle: ({ params, origin }) =>
      lessonDetail(params.topicId, params.subTopicId, params.lessonId, origin),
  },
  'GET api/video-course/list-comment/:topicId/:subTopicId/:lessonId': {
    handle: ({ params, db }) => {
      // Called only for its 404: without it an unknown lesson would be shown with the first
      // comments.
      findLesson(params.topicId, params.subTopicId, params.lessonId);
      const comments = db.comments.get(params.lessonId) ?? firstComments();
      // Each comment goes out in a list of its own.
      return { comments: comments.map(comment => [comment]) };
    },
  },
  'POST api/video-course/create-comment': {
    body: { comment: 'string', idDataTopic: 'string', subtopicId: 'id', topicId: 'id' },
    handle: ({ body, db, account, now }) => {
      // `String` turns the ids into text, which the strict comparisons in the catalogue need to
      // find a match.
      findLesson(String(body.topicId), String(body.subtopicId), body.idDataTopic);
      const { userName: username, displayName, avatar } = account;
      const time = Math.floor(now() / 1000);
      // The first post stores the opening comments along with the new one, so their times stand
      // still from then on. Before that they are counted anew for each request.
      db.comments.set(body.idDataTopic, [
        ...(db.comments.get(body.idDataTopic) ?? firstComments()),
        { username, displayName, avatar, time, comment: body.comment },
      ]);
      return { _id: randomUUID() };
    },
  },
});
