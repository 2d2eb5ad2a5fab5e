import { useCallback, useEffect, useMemo, useRef, useState } from 'react';
import { alertErrApi } from '@/shared/alerts';
import { useSteady } from '@/shared/hooks/useSteady';
import { askingScreen } from '@/shared/navigation/players';
import { deleteComment4rum, getTopicDetail, putCommentUpdate } from '@/store/digital-classroom/api';
import type { ForumComment } from '@/store/digital-classroom/types';
import { asList } from '@/store/request/slice';
import { done, sendComment } from './sendComment';
import {
  addPage,
  addWritten,
  changeComment,
  dropComment,
  emptyThread,
  nextPage,
  PAGE_SIZE,
} from './thread';

/** The open answers to a comment. Without a list, none have come yet. */
export interface Answers {
  list?: readonly ForumComment[];
  isLoading: boolean;
}

const failureOfThisScreen = () => {
  const { tell } = askingScreen();
  return (what: string) => tell(() => alertErrApi(undefined, `${what} Bạn hãy thử lại nhé.`));
};

/** What is said under a topic, and what the pupil does there. */
export const useDiscussion = (
  topicId: string,
  userId: string | undefined,
  drafts: Map<string, string>,
) => {
  const [thread, setThread] = useState(emptyThread);
  const [state, setState] = useState<'waiting' | 'failed' | 'shown'>('waiting');
  const [answers, setAnswers] = useState<Record<string, Answers>>({});

  const isAsking = useRef(false);
  const loadMore = useSteady(async () => {
    if (isAsking.current) return;
    isAsking.current = true;
    setState('waiting');
    const asked = { id: topicId, page: nextPage(thread), size: PAGE_SIZE };
    const reply = await done(getTopicDetail(asked));
    isAsking.current = false;
    setState(reply ? 'shown' : 'failed');
    if (reply) setThread(newest => addPage(newest, asList(reply.data)));
  });
  useEffect(() => {
    loadMore();
  }, [loadMore]);

  // The newest request for each comment: an older reply would take the pupil's answer away again.
  const asked = useRef(new Map<string, object>());
  const loadAnswers = useCallback(
    async (parentId: string) => {
      const request = { id: topicId, size: PAGE_SIZE, parrentId: parentId };
      asked.current.set(parentId, request);
      setAnswers(all => ({ ...all, [parentId]: { ...all[parentId], isLoading: true } }));
      // To the last page: the newest answers stand there, the pupil's own among them.
      let found = emptyThread;
      let isMore = true;
      for (let page = 0; isMore; page += 1) {
        const reply = await done(getTopicDetail({ ...request, page }));
        if (asked.current.get(parentId) !== request) return;
        if (!reply) break;
        found = addPage(found, asList(reply.data));
        isMore = (page + 1) * PAGE_SIZE < reply.totalRecords;
      }
      const list = found.comments;
      setAnswers(all => ({
        ...all,
        [parentId]: { list: isMore ? (all[parentId]?.list ?? list) : list, isLoading: false },
      }));
    },
    [topicId],
  );
  /** Unless they were closed meanwhile: opening them would take the pupil's field away. */
  const renewAnswers = useSteady((parentId: string) => {
    if (answers[parentId]) void loadAnswers(parentId);
  });
  const toggleAnswers = useSteady((parentId: string) => {
    if (!answers[parentId]) return void loadAnswers(parentId);
    asked.current.delete(parentId);
    setAnswers(({ [parentId]: _, ...others }) => others);
  });

  const actions = useMemo(() => {
    const change = (id: string, step: (comment: ForumComment) => ForumComment) =>
      setThread(newest => ({ ...newest, comments: changeComment(newest.comments, id, step) }));
    const count = (id: string, step: number) =>
      change(id, comment => ({
        ...comment,
        childCount: Math.max(0, (comment.childCount ?? 0) + step),
      }));
    const show = (id: string, parentId: string | undefined, shown: Partial<ForumComment>) => {
      const renew = (comment: ForumComment) => ({ ...comment, ...shown });
      if (!parentId) return change(id, renew);
      setAnswers(all => {
        const open = all[parentId];
        if (!open?.list) return all;
        return { ...all, [parentId]: { ...open, list: changeComment(open.list, id, renew) } };
      });
    };
    return {
      /** Tells whether it has arrived. */
      onPressSendComment: async (content: string, parentId?: string): Promise<boolean> => {
        const sayFailed = failureOfThisScreen();
        const reply = await sendComment({ content, parentId, topicId }, userId, drafts);
        if (!reply) {
          sayFailed('Chưa gửi được bình luận.');
          return false;
        }
        if (parentId) {
          count(parentId, 1);
          renewAnswers(parentId);
        } else {
          const [comment] = asList([reply.data]);
          if (comment) setThread(newest => addWritten(newest, comment));
        }
        return true;
      },
      /** The new text stands there at once, and the old one again if the forum doesn't take it. */
      onPressEdit: async ({ id, content }: ForumComment, text: string, parentId?: string) => {
        const sayFailed = failureOfThisScreen();
        show(id, parentId, { content: text });
        const reply = await done(putCommentUpdate({ id, content: text }));
        if (!reply) {
          show(id, parentId, { content });
          drafts.set(`edit ${id}`, text);
          return sayFailed('Chưa sửa được bình luận.');
        }
        drafts.delete(`edit ${id}`);
        show(id, parentId, reply.data ?? { hasEdit: true });
      },
      onPressDelete: async ({ id }: ForumComment, parentId?: string) => {
        const sayFailed = failureOfThisScreen();
        if (!(await done(deleteComment4rum({ id })))) return sayFailed('Chưa xóa được bình luận.');
        if (parentId) {
          count(parentId, -1);
          renewAnswers(parentId);
        } else {
          setThread(newest => dropComment(newest, id));
          setAnswers(({ [id]: _, ...others }) => others);
        }
      },
    };
  }, [topicId, userId, drafts, renewAnswers]);

  return { comments: thread.comments, state, answers, loadMore, toggleAnswers, ...actions };
};
