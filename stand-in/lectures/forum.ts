/** What pupils discuss under a lecture course. */
import { HttpError } from '../core/reply.ts';
import { type Context, routes } from '../core/routes.ts';

/**
 * Topics are lists of comments, and replies are comments too: parentId holds the id of the comment
 * answered and is missing on one that stands directly under the topic.
 */
export interface Comment {
  id: string;
  topicId: string;
  parentId?: string;
  content: string;
  owner: string;
  displayName: string;
  avatarUrl: string;
  /**
   * Goes true when the owner saves new content; the PUT route sets it and nothing clears it on a
   * stored comment.
   */
  hasEdit: boolean;
  /**
   * Unix seconds, so the milliseconds of now() are divided by 1000 before they go in here.
   */
  created: number;
}

/**
 * Topics are keyed by the configId of requests, while comments of all courses lie together in one
 * flat list and are picked out by topicId.
 */
export interface Forum {
  /** By course. */
  topics: Map<string, { id: string; title: string }[]>;
  /**
   * Deleting puts a new array here, so read it through the forum each time instead of keeping a
   * reference to it.
   */
  comments: Comment[];
}

/**
 * A function and not a constant, so that each call gives a map and an array of its own.
 */
export const seedForum = (): Forum => ({ topics: new Map(), comments: [] });

const HOUR = 3_600;

/**
 * Each row is content, displayName, owner. Both seeding functions take the rows apart by position,
 * so the order must stay.
 */
const starters = [
  ['Bạn nào hiểu ví dụ thứ hai không, giải thích giúp mình với?', 'Gia Bảo', '1301'],
  ['Mình vẽ hình ra thì thấy dễ hơn hẳn.', 'Thảo Nhi', '1302'],
  ['Cô ơi, phiếu bài tập nộp vào thứ mấy ạ?', 'Tuấn Kiệt', '1303'],
] as const;

/**
 * As long as the list of starters, so index % 3 pairs each guess with the same pupil, apart from
 * the rows that become the reader's own.
 */
const guesses = ['Mình đoán là 12.', 'Đáp án là 15 chứ nhỉ?', 'Phải thử lại từ đầu rồi 😅'];

/** Sixty guesses at a riddle. Every fifth is the pupil's own, every seventh has been answered. */
function riddle({ account, now }: Context, topicId: string): Comment[] {
  // The first guess is 70 hours old and the others follow hourly, so the sixtieth, at index 59, is
  // 11 hours old and none lies in the future.
  const start = Math.floor(now() / 1000) - 70 * HOUR;
  return Array.from({ length: 60 }, (_, index) => {
    // The content of the row is skipped, since a guess has its own. The empty defaults satisfy the
    // type checker, for the remainder stays within the list.
    const [, displayName = '', owner = ''] = starters[index % starters.length] ?? [];
    // True at index 4, 9, 14 and so on up to 59: twelve comments that the signed-in pupil may edit
    // or delete.
    const isOwn = index % 5 === 4;
    const comment: Comment = {
      id: `${topicId}.${index + 1}`,
      topicId,
      content: `Lần ${index + 1}: ${guesses[index % guesses.length]}`,
      owner: isOwn ? account.userId : owner,
      displayName: isOwn ? account.displayName : displayName,
      avatarUrl: '',
      hasEdit: index % 10 === 9,
      created: start + index * HOUR,
    };
    // The spread keeps topic, owner and time of the guess. The id gets a further ".1" to stay
    // unique, and the parentId makes it a reply.
    const answer = { ...comment, id: `${comment.id}.1`, parentId: comment.id, hasEdit: false };
    // The remainder is 0 at index 0, 7, up to 56, which gives nine replies and 69 entries. A page
    // of the topic itself still counts 60, because replies are listed separately.
    return index % 7 ? [comment] : [comment, { ...answer, content: 'Gần đúng rồi đấy!' }];
  }).flat();
}

/**
 * Fills a course with its topics and comments the first time somebody asks for it. The later calls
 * return the stored array itself, so a topic pushed onto it is kept.
 */
function topicsOf(context: Context, configId: string) {
  const { db, now } = context;
  const known = db.forum.topics.get(configId);
  // Without this early return each request would add the seeded comments again under the same ids.
  if (known) return known;
  const titles = ['Hỏi đáp về bài giảng', 'Bài tập khó mỗi tuần', 'Câu đố của lớp'];
  const topics = titles.map((title, index) => ({ id: `${configId}.${index + 1}`, title }));
  db.forum.topics.set(configId, topics);
  // The last title is the riddle, which gets the long list for paging; the two before it get the
  // three starters each, written 10, 9 and 8 hours ago.
  const [riddles] = topics.slice(-1);
  if (riddles) db.forum.comments.push(...riddle(context, riddles.id));
  for (const { id } of topics.slice(0, -1)) {
    starters.forEach(([content, displayName, owner], index) => {
      db.forum.comments.push({
        id: `${id}.${index + 1}`,
        topicId: id,
        content,
        owner,
        displayName,
        avatarUrl: '',
        hasEdit: false,
        created: Math.floor(now() / 1000) - (10 - index) * HOUR,
      });
    });
  }
  return topics;
}

/**
 * Adds the number of direct replies, counted anew at each call, so no stored figure has to follow
 * when replies come and go.
 */
const shown = ({ db }: Context, comment: Comment) => ({
  ...comment,
  childCount: db.forum.comments.filter(({ parentId }) => parentId === comment.id).length,
});

/**
 * Guards editing and deleting: 404 for an unknown id, then 403 for another pupil's comment. It
 * returns the stored object, not a copy, so what the caller changes is saved.
 */
function ownComment({ db, account, params }: Context<':id'>): Comment {
  const found = db.forum.comments.find(({ id }) => id === params.id);
  if (!found) throw new HttpError(404, `Không có bình luận "${params.id}"`);
  if (found.owner !== account.userId) throw new HttpError(403, 'Bình luận của người khác');
  return found;
}

export const forumRoutes = routes('forum', {
  'GET api/topics/list': {
    query: ['configId', 'topicType'],
    handle: context => ({
      status: 1,
      data: topicsOf(context, context.query.get('configId') ?? ''),
    }),
  },
  'POST api/topics/': {
    body: { configId: 'string', topicType: 'number', title: 'string' },
    handle: context => {
      const { configId, title } = context.body;
      // topicsOf runs first so that the seeded topics are there even when a pupil adds one before
      // listing. The random part keeps the new id apart from the numbered ones.
      topicsOf(context, configId).push({ id: `${configId}.${crypto.randomUUID()}`, title });
      return { status: 1 };
    },
  },
  'GET api/comments/list': {
    query: ['topicId', 'pageIndex', 'pageSize'],
    handle: context => {
      const { db, query } = context;
      // A missing parentId counts as an empty string on both sides, so a request without one gets
      // the comments directly under the topic, and a request with one gets the replies to that
      // comment.
      const all = db.forum.comments.filter(
        ({ topicId, parentId }) =>
          topicId === query.get('topicId') && (parentId ?? '') === (query.get('parentId') ?? ''),
      );
      const size = Number(query.get('pageSize'));
      // Pages count from 0: pageIndex 2 with pageSize 20 starts at 40 and ends before 60. Past the
      // end, slice gives an empty list.
      const from = Number(query.get('pageIndex')) * size;
      const data = all.slice(from, from + size).map(comment => shown(context, comment));
      // The total is taken before paging, so a client can tell how many pages there are.
      return { status: 1, data, totalRecords: all.length };
    },
  },
  'POST api/comments/': {
    body: { content: 'string', topicId: 'string', parentId: 'string?' },
    handle: context => {
      const { db, account, now, body } = context;
      const comment: Comment = {
        id: crypto.randomUUID(),
        topicId: body.topicId,
        parentId: body.parentId ?? undefined,
        content: body.content,
        owner: account.userId,
        displayName: account.displayName,
        avatarUrl: account.avatar,
        hasEdit: false,
        created: Math.floor(now() / 1000),
      };
      // Stored at the end, which keeps a topic in the order of writing, as the list route doesn't
      // sort.
      db.forum.comments.push(comment);
      return { status: 1, data: shown(context, comment) };
    },
  },
  'PUT api/comments/:id': {
    body: { content: 'string' },
    handle: context => {
      const comment = ownComment(context);
      // Changes the stored object in place, so id, time and replies stay as they were.
      Object.assign(comment, { content: context.body.content, hasEdit: true });
      return { status: 1, data: shown(context, comment) };
    },
  },
  'DELETE api/comments/:id': {
    handle: context => {
      const { id } = ownComment(context);
      const { forum } = context.db;
      // Direct replies go together with their comment, since they could no longer be reached under
      // it. ownComment has thrown before this if the comment is unknown or not the pupil's.
      forum.comments = forum.comments.filter(one => one.id !== id && one.parentId !== id);
      return { status: 1 };
    },
  },
});
