import { bookmarkReducer, getListBookmark, page } from './slice';
import type { BookmarkKnowledgeItem } from './types';

const maths = { subjectId: 'TOAN', pageIndex: 0 };
const physics = { subjectId: 'VATLY', pageIndex: 0 };
const item = (knowledgeId: string) => ({ knowledgeId }) as BookmarkKnowledgeItem;
const items = (...ids: string[]) => ({ datas: ids.map(item) });

const after = (...actions: { type: string }[]) => actions.reduce(bookmarkReducer, undefined);

test('pages follow one another until one is empty', () => {
  const next = { ...maths, pageIndex: 1 };
  const first = after(getListBookmark(maths), page.success(items('a', 'b'), maths));
  expect(first).toMatchObject({ pageIndex: 1, isEndLoadmore: false, isLoading: false });
  const second = bookmarkReducer(first, page.success(items('c'), next));
  expect(second?.listProblemBookmark).toEqual(items('a', 'b', 'c').datas);
  const end = bookmarkReducer(second, page.success({ datas: [] }, { ...maths, pageIndex: 2 }));
  expect(end).toMatchObject({ pageIndex: 2, isEndLoadmore: true });
  expect(end?.listProblemBookmark).toHaveLength(3);
});

test.each([
  ['another subject', page.success(items('x'), maths)],
  ['a failure of another subject', page.failure(new Error('timeout'), maths)],
  ['a page that the list already has', page.success(items('a'), physics)],
])('%s that arrives late changes nothing', (_case, late) => {
  const open = after(
    getListBookmark(maths),
    getListBookmark(physics),
    page.success(items('a'), physics),
  );
  expect(bookmarkReducer(open, late)).toEqual(open);
});
