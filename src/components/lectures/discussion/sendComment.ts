import { trustedNow } from '@/shared/trustedNow';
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

/** By how much the clocks of two services may differ, in milliseconds. */
const CLOCKS_APART = 60_000;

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

/**
 * Tells what the forum holds, or nothing when it hasn't got the comment. Its reply may have got lost:
 * the class must not read the same twice. `tried` remembers since when, also for the next try.
 */
export const sendComment = async (
  place: Place & { content: string },
  userId: string | undefined,
  tried: Map<string, string>,
) => {
  const { topicId, parentId, content } = place;
  const key = `tried ${parentId ?? topicId} ${content}`;
  const before = tried.get(key);
  const since = Number(before ?? trustedNow() - CLOCKS_APART);
  const find = () =>
    findSent(
      place,
      comment =>
        comment.owner === userId &&
        comment.content?.trim() === content.trim() &&
        comment.created * 1000 >= since,
    );
  const found =
    (before && (await find())) || (await done(postCommmentCreate(place))) || (await find());
  if (found) tried.delete(key);
  else tried.set(key, String(since));
  return found;
};
