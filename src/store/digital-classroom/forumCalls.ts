import { API_FORUM } from '@/shared/settings';
import { address } from '../http/address';
import { type Endpoint, timed } from '../http/endpoints';
import type { ForumComment, ForumReply, ForumTopic } from './types';

const TOPICS = `${API_FORUM}forum/api/topics/`;
const COMMENTS = `${API_FORUM}forum/api/comments/`;

const forum = <Args extends object, Reply>(endpoint: Endpoint<Args & { token?: string | null }>) =>
  timed<Args, Reply>({ ...endpoint, timeout: 20_000 });

interface OfCourse {
  /** The course's id. */
  configId: string;
  topicType: number;
}

export const getTopicList = forum<OfCourse, ForumReply<ForumTopic[]>>({
  url: ({ configId, topicType }) =>
    address`${TOPICS}list?configId=${configId}&topicType=${topicType}`,
});

/** A page of comments: those on the topic itself, or the answers to one of them. */
export const getTopicDetail = forum<
  { id: string; page: number; size: number; parrentId?: string },
  ForumReply<ForumComment[]> & { totalRecords: number }
>({
  url: ({ id, page, size, parrentId }) => {
    const list = address`${COMMENTS}list?topicId=${id}&pageIndex=${page}&pageSize=${size}`;
    return parrentId ? list + address`&parentId=${parrentId}` : list;
  },
});

export const postTopicCreate = forum<OfCourse & { title: string }, ForumReply>({
  method: 'POST',
  url: () => TOPICS,
});
export const postCommmentCreate = forum<
  { content: string; parentId?: string; topicId: string },
  ForumReply<ForumComment>
>({
  method: 'POST',
  url: () => COMMENTS,
});
export const putCommentUpdate = forum<{ id: string; content: string }, ForumReply<ForumComment>>({
  method: 'PUT',
  url: ({ id }) => address`${COMMENTS}${id}`,
  body: ({ id, ...comment }) => comment,
});
export const deleteComment4rum = forum<{ id: string }, ForumReply>({
  method: 'DELETE',
  url: ({ id }) => address`${COMMENTS}${id}`,
});
