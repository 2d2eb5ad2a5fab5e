/*
 * Lists and changes the questions a pupil has marked, grouped by subject and chapter. Marks are
 * stored per user as a map from problem code to question numbers, and markedTests adds fixed test
 * questions for everyone. The totals and the question list all come from markedIn, so they agree
 * with each other.
 */
import { type Context, routes } from '../core/routes.ts';
import {
  chaptersOf,
  findChapter,
  findProblem,
  problemsOf,
  subjectsOf,
  videoOf,
} from '../practice/catalogue.ts';
import { marksOf, tasksOf } from '../practice/tasks.ts';
import { markedTests } from './seed.ts';

const PAGE = 10;

type Who = Pick<Context, 'db' | 'account'>;

/** Practices with marked questions, by the numbers of those. */
const markedBy = ({ db, account }: Who) =>
  db.bookmarks.get(account.userId) ?? new Map<string, Set<number>>();

/**
 * The pupil's own marks come first, then every question of the chapter's marked tests. The place
 * in this list matters below, so another order changes question numbers and videos.
 */
const markedIn = (who: Who, chapterId: string) => [
  ...problemsOf(findChapter(chapterId)).flatMap(({ code }) =>
    [...(markedBy(who).get(code) ?? [])].sort().map(number => ({ code, number })),
  ),
  ...(markedTests[chapterId] ?? []).flatMap(code =>
    tasksOf(code).map(({ number }) => ({ code, number })),
  ),
];

/**
 * Chapters without a marked question are left out, so paging counts only those that have some.
 */
const knowledgeOf = (who: Who, subjectId: string) =>
  chaptersOf(subjectId, who.account.gradeId)
    .map(({ id, name }) => ({
      knowledgeId: id,
      subjectId,
      knowledgeName: name,
      totalQuestion: markedIn(who, id).length,
    }))
    .filter(({ totalQuestion }) => totalQuestion > 0);

/**
 * Pages count from 0: page "1" takes items 10 to 19, and a page past the end is empty.
 */
const pageOf = <Item>(items: Item[], page: string) =>
  items.slice(Number(page) * PAGE, (Number(page) + 1) * PAGE);

export const bookmarkRoutes = routes('main', {
  'GET api/bookmark/subject': {
    handle: ({ ...who }) =>
      subjectsOf(who.account.gradeId).map(subject => ({
        ...subject,
        totalQuestion: knowledgeOf(who, subject.id).reduce(
          (sum, { totalQuestion }) => sum + totalQuestion,
          0,
        ),
      })),
  },
  'GET api/bookmark/subject/:subjectId/:page': {
    handle: ({ params, ...who }) => ({
      datas: pageOf(knowledgeOf(who, params.subjectId), params.page),
    }),
  },
  // Callers ask for this address as it stands.
  'GET api/bookmark/problemHierachy/listProblem/problemHierachyId': {
    handle: ({ ...who }) => ({
      datas: subjectsOf(who.account.gradeId).flatMap(({ id }) => knowledgeOf(who, id)),
    }),
  },
  'GET api/bookmark/knowledge/:knowledgeId/:page': {
    handle: ({ params, ...who }) => {
      const marked = markedIn(who, params.knowledgeId);
      const lecture = videoOf(findChapter(params.knowledgeId));
      const questions = marked.map(({ code, number }, place) => {
        // Question numbers start at 1 and the array at 0. If there is no such task, its fields are
        // undefined and drop out of the JSON.
        const task = tasksOf(code)[number - 1];
        const isOfTest = code.startsWith('KT-');
        // Place 0 gives 21300 and place 2 gives 21314. This is worked out before paging, so the
        // numbers run on from page to page.
        return {
          // Its place in the bank of all questions.
          questionNumber: 21_300 + place * 7,
          question: task?.question.question,
          options: task && marksOf(task, {}).options,
          explain: task?.explain,
          flashcardId: isOfTest ? '' : params.knowledgeId,
          flashcardVideo: !isOfTest && place % 2 ? lecture : '',
        };
      });
      return { datas: pageOf(questions, params.page), totalQuestion: marked.length };
    },
  },
  'POST api/bookmark/question': {
    body: {
      isBookmark: 'boolean',
      numberQuestion: 'id',
      problemId: 'string',
      stepId: 'id?',
      subjectId: 'string?',
      subjectName: 'string?',
      testId: 'string',
    },
    handle: ({ body, ...who }) => {
      findProblem(body.problemId);
      const marks = markedBy(who);
      const numbers = marks.get(body.problemId) ?? new Set();
      if (body.isBookmark) numbers.add(Number(body.numberQuestion));
      else numbers.delete(Number(body.numberQuestion));
      // The map must be put back, because markedBy makes a new, unstored one for a user without
      // marks. Removing the last number leaves an empty set, which adds nothing to the totals.
      who.db.bookmarks.set(who.account.userId, marks.set(body.problemId, numbers));
      return { status: 1, bookMarkStatus: body.isBookmark };
    },
  },
});
