import { useState } from 'react';
import { useLoaded } from '@/shared/hooks/useLoaded';
import { asList } from '@/store/request/slice';
import { videoApi } from '@/store/video/api';
import type { VideoComment } from '@/store/video/types';
import type { LessonKey } from '../types';

/** What pupils say about a lesson, the newest first, and what this one is writing. */
export const useLessonComments = (lesson: LessonKey, isWanted: boolean) => {
  const { topicId, subTopicId, idDataTopic } = lesson;
  const { state, data, reload } = useLoaded(isWanted ? idDataTopic : undefined, async () => {
    const { comments } = await videoApi.getDataCommentVideo(lesson);
    if (!Array.isArray(comments)) throw new Error('No list of comments');
    return asList(comments)
      .flatMap((entry): VideoComment[] => asList([entry[0]]))
      .reverse();
  });

  /** By lesson: nobody's words may end up under another one. */
  const [drafts, setDrafts] = useState<Record<string, string>>({});
  const comment = drafts[idDataTopic] ?? '';
  const write = (text: string) => setDrafts(others => ({ ...others, [idDataTopic]: text }));

  const send = async () => {
    write('');
    const reply = await videoApi
      .createDataComment({ topicId, subtopicId: subTopicId, idDataTopic, comment })
      .catch(() => undefined);
    if (reply?._id) reload();
    // It stands there again, unless the pupil has begun another one.
    else setDrafts(newest => ({ ...newest, [idDataTopic]: newest[idDataTopic] || comment }));
  };

  return { state, comments: data ?? [], reload, comment, write, send };
};

export type LessonComments = ReturnType<typeof useLessonComments>;
