import { createUnfinished } from './unfinished';

/** The pupil chooses a picture. */
let mockChoose = () => {};
jest.mock('@/platform/pictures', () => ({
  whenChosen: () =>
    new Promise<void>(resolve => {
      mockChoose = resolve;
    }),
}));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const after = (time: number) => new Promise<void>(resolve => setTimeout(resolve, time));

const settled = async (work: Promise<boolean>, within: number) => {
  let result: boolean | undefined;
  void work.then(value => {
    result = value;
  });
  await jest.advanceTimersByTimeAsync(within);
  return result;
};

test.each([
  { name: 'nothing', works: [], time: 0, hasAll: true },
  { name: 'a photo that takes its time', works: [9_000], time: 9_000, hasAll: true },
  { name: 'one of two that never ends', works: [1_000, 1e9], time: 10_000, hasAll: false },
])('waits for $name', async ({ works, time, hasAll }) => {
  const unfinished = createUnfinished();
  for (const work of works) void unfinished.add(after(work));
  const settling = unfinished.settle();
  if (time > 0) expect(await settled(settling, time - 1)).toBeUndefined();
  expect(await settled(settling, 1)).toBe(hasAll);
});

test.each([
  { name: 'a photo that is ready', end: () => 'photo.jpg', hasAll: true },
  { name: 'a choice that was cancelled', end: () => undefined, hasAll: true },
  { name: 'a photo that came to nothing', end: () => false, hasAll: false },
  { name: 'a failure', end: () => Promise.reject(new Error('No photo')), hasAll: false },
])('tells of $name, however often the same "Nộp bài" asks', async ({ end, hasAll }) => {
  const unfinished = createUnfinished();
  unfinished.add(after(5_000).then<unknown>(end)).catch(() => {});
  expect(await settled(unfinished.settle(), 5_000)).toBe(hasAll);
  expect(await settled(unfinished.finish(), 1)).toBe(hasAll);
  expect(await settled(unfinished.settle(), 1)).toBe(true);
  unfinished.add(after(15_000).then<unknown>(end)).catch(() => {});
  expect(await settled(unfinished.settle(), 10_000)).toBe(false);
  expect(await settled(unfinished.finish(), 5_000)).toBe(hasAll);
});

test('waits for what the end of a piece begins, and for a failure no longer', async () => {
  const unfinished = createUnfinished();
  const first = unfinished.add(after(1_000));
  void first.then(() => unfinished.add(after(1_000)));
  unfinished.add(after(500).then(() => Promise.reject(new Error('No photo')))).catch(() => {});
  const settling = unfinished.settle();
  expect(await settled(settling, 1_900)).toBeUndefined();
  expect(await settled(settling, 200)).toBe(false);
});

test('waits once for what hangs, and goes on calling it missing', async () => {
  const unfinished = createUnfinished();
  void unfinished.add(after(60_000));
  expect(await settled(unfinished.settle(), 10_000)).toBe(false);
  expect(await settled(unfinished.settle(), 1)).toBe(false);
  await jest.advanceTimersByTimeAsync(60_000);
  expect(await settled(unfinished.settle(), 1)).toBe(true);
});

test('where a cancelled choice may never end, nobody waits for one until a picture is chosen', async () => {
  const unfinished = createUnfinished();
  void unfinished.addChoice(after(9_000));
  expect(await settled(unfinished.settle(), 1)).toBe(true);
  mockChoose();
  await jest.advanceTimersByTimeAsync(1);
  const settling = unfinished.settle();
  expect(await settled(settling, 8_000)).toBeUndefined();
  expect(await settled(settling, 1_000)).toBe(true);
});
