import { API_BASE } from '@/shared/settings';
import { address } from '../http/address';
import { timed } from '../http/endpoints';
import type { ApiResponse } from '../request/types';
import type {
  CourseTopics,
  TextbookCourse,
  VideoComment,
  VideoCourse,
  VideoLesson,
  VideoLessonSubject,
  VideoSubject,
  VideoTopic,
  VideoTopicDetail,
} from './types';

interface Topic {
  topicId: string | number;
}
interface SubTopic extends Topic {
  subTopicId: string | number;
}
interface Lesson extends SubTopic {
  idDataTopic: string;
}

const courseOfSubject = timed<{ subjectId: string }, VideoCourse[]>({
  url: ({ subjectId }) =>
    address`${API_BASE}api/school-online/videocourse/GetVideoCourse?subjectId=${subjectId}`,
});

const getVideoSubTopic = timed<Topic, VideoTopic<VideoLesson>[]>({
  url: ({ topicId }) => address`${API_BASE}api/video-course/sub-video-topic/${topicId}`,
});

const getDataVideoTopic = timed<SubTopic, VideoLesson[]>({
  url: ({ topicId, subTopicId }) =>
    address`${API_BASE}api/video-course/list-video-topic/${topicId}/${subTopicId}`,
});

/** Everybody sees comments as HTML: what a pupil typed must stay text, line by line. */
export const asParagraph = (text: string) =>
  `<p>${text.replaceAll('&', '&amp;').replaceAll('<', '&lt;').replaceAll('>', '&gt;').replaceAll('\n', '<br>')}</p>`;

export const videoApi = {
  getListSubjectCourseV2: timed<object, VideoSubject[]>({
    url: () => `${API_BASE}api/video-course/subjects`,
  }),
  getListSubjectVideoCourseV2: timed<object, ApiResponse<VideoLessonSubject[]>>({
    url: () => `${API_BASE}api/lesson-video/list-subject`,
  }),
  /** Asks only after half a second. */
  getCourseIdFromSubjectId: async (args: Parameters<typeof courseOfSubject>[0]) => {
    await new Promise(resolve => setTimeout(resolve, 500));
    return courseOfSubject(args);
  },
  getVideoFormCourseId: timed<{ courseId: string }, CourseTopics['topics']>({
    url: ({ courseId }) => address`${API_BASE}api/video-course/topic/${courseId}`,
  }),
  getVideoCourseTopicV2: timed<{ courseId: string }, CourseTopics>({
    url: ({ courseId }) => address`${API_BASE}api/video-course/topic-v2/${courseId}`,
  }),
  getVideoSubTopic,
  getVideoCourseSubTopicV2: getVideoSubTopic,
  getDataVideoTopic,
  getDataVideoListTopicV2: getDataVideoTopic,
  getVideoDetailTopic: timed<Lesson, VideoTopicDetail>({
    url: ({ topicId, subTopicId, idDataTopic }) =>
      address`${API_BASE}api/video-course/detail-video-topic/${topicId}/${subTopicId}/${idDataTopic}`,
  }),
  getVideoCourseToSubject: timed<{ subjectId: string }, ApiResponse<TextbookCourse>>({
    url: ({ subjectId }) => address`${API_BASE}api/lesson-video/doing/${subjectId}`,
  }),
  getVideoCourseBySubjectGradeId: timed<{ subjectId: string; gradeId: string }, VideoCourse[]>({
    url: ({ subjectId, gradeId }) =>
      address`${API_BASE}api/video-course/video-course/${subjectId}?gradeId=${gradeId}`,
    only200: true,
  }),
  getDataCommentVideo: timed<Lesson, { comments?: [VideoComment, ...unknown[]][] }>({
    url: ({ topicId, subTopicId, idDataTopic }) =>
      address`${API_BASE}api/video-course/list-comment/${topicId}/${subTopicId}/${idDataTopic}`,
  }),
  /** Stored when the reply has an `_id`. */
  createDataComment: timed<
    Topic & { comment: string; idDataTopic: string; subtopicId: string | number },
    { _id?: string }
  >({
    method: 'POST',
    url: () => `${API_BASE}api/video-course/create-comment`,
    body: ({ comment, idDataTopic, subtopicId, topicId }) => ({
      comment: asParagraph(comment),
      idDataTopic,
      subtopicId,
      topicId,
    }),
  }),

  // Nothing here calls these: they belong to the module's public interface.
  getListSubjectCourse: timed<object, VideoSubject[]>({
    url: () => `${API_BASE}api/school-online/videocourse/subjects`,
  }),
};
