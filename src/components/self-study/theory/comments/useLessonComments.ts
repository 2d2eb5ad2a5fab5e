import { useState } from 'react';
import { useLoaded } from '@/shared/hooks/useLoaded';
import { sendOnce } from '@/shared/sendOnce';
import { useAppStore } from '@/store/hooks';
import { acceptField } from '@/store/request/accept';
import { asList } from '@/store/request/slice';
import { asParagraph, videoApi } from '@/store/video/api';
import type { VideoComment } from '@/store/video/types';
import type { LessonKey } from '../types';

/** The newest first. */
const loadComments = async (lesson: LessonKey) => {
  return asList(acceptField(await videoApi.getDataCommentVideo(lesson), 'comments'))
    .flatMap((entry): VideoComment[] => asList([entry[0]]))
    .reverse();
};

const isIt = (userName: string | undefined, text: string, since: number) => (one: VideoComment) =>
  one.username === userName && one.comment === asParagraph(text) && one.time * 1000 >= since;

/** What pupils say about a lesson, the newest first, and what this one is writing. */
export const useLessonComments = (lesson: LessonKey, isWanted: boolean) => {
  const { topicId, subTopicId, idDataTopic } = lesson;
  const store = useAppStore();
  const { state, data, reload } = useLoaded(isWanted ? idDataTopic : undefined, () =>
    loadComments(lesson),
  );

  /** By lesson: nobody's words may end up under another one. */
  const [drafts, setDrafts] = useState<Record<string, string>>({});
  const comment = drafts[idDataTopic] ?? '';
  const write = (text: string) => setDrafts(others => ({ ...others, [idDataTopic]: text }));

  const [tried] = useState(() => new Map<string, string>());
  const send = async () => {
    write('');
    const userName = store.getState().user.userJwt?.userName;
    const sent = await sendOnce(`${idDataTopic} ${comment}`, tried, {
      send: () =>
        videoApi.createDataComment({ topicId, subtopicId: subTopicId, idDataTopic, comment }).then(
          reply => Boolean(reply?._id) || undefined,
          () => undefined,
        ),
      find: since =>
        loadComments(lesson).then(
          list => list.some(isIt(userName, comment, since)) || undefined,
          () => undefined,
        ),
    });
    if (sent) return reload();
    // It stands there again, before what the pupil has begun since.
    setDrafts(newest => ({
      ...newest,
      [idDataTopic]: [comment, newest[idDataTopic]].filter(Boolean).join('\n'),
    }));
  };

  return { state, comments: data ?? [], reload, comment, write, send };
};

export type LessonComments = ReturnType<typeof useLessonComments>;
