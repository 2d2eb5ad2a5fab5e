import { act, renderHook } from '@testing-library/react-native';
import { useLoaded, useLoadedPages } from './useLoaded';

/** Requests that end when they are told to, in any order. */
const server = <Reply>() => {
  const open = new Map<string, { resolve: (reply: Reply) => void; reject: () => void }>();
  return {
    ask: (name: string) =>
      new Promise<Reply>((resolve, reject) => {
        open.set(name, { resolve, reject: () => reject(new Error('timeout')) });
      }),
    answer: (name: string, reply: Reply) => act(async () => open.get(name)?.resolve(reply)),
    fail: (name: string) => act(async () => open.get(name)?.reject()),
  };
};

test('what was loaded for one key never stands under another', async () => {
  const { ask, answer, fail } = server<string>();
  const { result, rerender } = await renderHook<ReturnType<typeof useLoaded<string>>, string>(
    key => useLoaded(key, () => ask(key)),
    { initialProps: 'toán' },
  );
  const seen = () => [result.current.state, result.current.data];
  await answer('toán', 'Hàm số');
  expect(seen()).toEqual(['shown', 'Hàm số']);
  await rerender('lý');
  expect(seen()).toEqual(['waiting', undefined]);
  await rerender('hoá');
  await answer('lý', 'Quang học');
  expect(seen()).toEqual(['waiting', undefined]);
  await fail('hoá');
  expect(seen()).toEqual(['failed', undefined]);
  await act(async () => result.current.reload());
  expect(seen()).toEqual(['waiting', undefined]);
  await answer('hoá', 'Bảng tuần hoàn');
  await act(async () => result.current.reload());
  await fail('hoá');
  expect(seen()).toEqual(['shown', 'Bảng tuần hoàn']);
});

test('without a key nothing is asked, and nothing of before comes back', async () => {
  const { ask, answer } = server<string>();
  const { result, rerender } = await renderHook<
    ReturnType<typeof useLoaded<string>>,
    string | undefined
  >(key => useLoaded(key, () => ask(key ?? 'none')), { initialProps: 'toán' });
  await answer('toán', 'Hàm số');
  await rerender(undefined);
  expect(result.current).toMatchObject({ state: 'waiting', isBusy: false });
  await rerender('toán');
  expect(result.current).toMatchObject({ state: 'waiting', data: undefined, isBusy: true });
});

test('a list grows by whole pages, and is renewed as far as it is shown', async () => {
  const asked: number[] = [];
  const { ask, answer, fail } = server<string[]>();
  const { result } = await renderHook(() =>
    useLoadedPages(
      'đề',
      page => {
        asked.push(page);
        return ask(String(page));
      },
      2,
    ),
  );
  const loadMore = () => act(async () => result.current.loadMore());
  await answer('0', ['a', 'b']);
  await loadMore();
  await fail('1');
  expect(result.current).toMatchObject({ rows: ['a', 'b'], hasMore: true, state: 'shown' });
  await loadMore();
  await answer('1', ['c']);
  expect(result.current).toMatchObject({ rows: ['a', 'b', 'c'], hasMore: false });
  await act(async () => result.current.reload());
  await answer('0', ['A', 'b']);
  expect(result.current.rows).toEqual(['a', 'b', 'c']);
  await answer('1', ['c', 'd']);
  expect(result.current).toMatchObject({ rows: ['A', 'b', 'c', 'd'], hasMore: true });
  expect(asked).toEqual([0, 1, 1, 0, 1]);
});
