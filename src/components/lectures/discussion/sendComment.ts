import { isSameId } from '@/shared/ids';
import { sendOnce } from '@/shared/sendOnce';
import { getTopicDetail, postCommmentCreate } from '@/store/digital-classroom/api';
import type { ForumComment, ForumReply } from '@/store/digital-classroom/types';
import { asList } from '@/store/request/slice';
import { PAGE_SIZE } from './thread';

/** The reply, if the forum has done what it was asked. */
export const done = <Reply extends ForumReply<unknown>>(
  call: Promise<Reply>,
): Promise<Reply | undefined> =>
  call.then(
    reply => (reply?.status === 1 ? reply : undefined),
    () => undefined,
  );

interface Place {
  topicId: string;
  parentId?: string;
}

/** Looks at both ends of the list: that is where new comments are. */
const findSent = async (
  { topicId, parentId }: Place,
  isIt: (comment: ForumComment) => boolean,
): Promise<Pick<ForumReply<ForumComment>, 'data'> | undefined> => {
  const ask = (page: number) =>
    done(getTopicDetail({ id: topicId, page, size: PAGE_SIZE, parrentId: parentId }));
  const first = await ask(0);
  const last = Math.ceil((first?.totalRecords ?? 0) / PAGE_SIZE) - 1;
  const end = last > 0 ? await ask(last) : undefined;
  const data = [...asList(end?.data), ...asList(first?.data)].find(isIt);
  return data && { data };
};

/** Tells what the forum holds, or nothing when it hasn't got the comment. */
export const sendComment = (
  place: Place & { content: string },
  userId: string | undefined,
  tried: Map<string, string>,
) => {
  const { topicId, parentId, content } = place;
  return sendOnce(`tried ${parentId ?? topicId} ${content}`, tried, {
    send: () => done(postCommmentCreate(place)),
    find: since =>
      findSent(
        place,
        comment =>
          isSameId(comment.owner, userId) &&
          comment.content?.trim() === content.trim() &&
          comment.created * 1000 >= since,
      ),
  });
};
