import type { VideoTopic } from '@/store/video/types';

/** What names one lesson of a course. */
export interface LessonKey {
  topicId: VideoTopic['topicId'];
  subTopicId: VideoTopic['topicId'];
  idDataTopic: string;
}
