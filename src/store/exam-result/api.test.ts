import { getUrlDone } from './api';

/** Answers as an iPhone does: once read, an address may be answered by the copy of its reply. */
const playPhone = () => {
  let mark = 7;
  const kept = new Map<string, number>();
  jest.spyOn(globalThis, 'fetch').mockImplementation(async address => {
    const key = String(address);
    kept.set(key, kept.get(key) ?? mark);
    return new Response(JSON.stringify({ totalScore: kept.get(key) }));
  });
  return { asked: kept, markAgain: () => (mark = 9) };
};

beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

test('a test that is marked again shows its new marks', async () => {
  const phone = playPhone();
  const ask = () => getUrlDone({ urlDone: 'https://kho.test/done/l1.json' });
  expect(await ask()).toEqual({ totalScore: 7 });
  phone.markAgain();
  jest.advanceTimersByTime(1_000);
  expect(await ask()).toEqual({ totalScore: 9 });
});

test('an address that was signed stays as it is', async () => {
  const phone = playPhone();
  const urlDone = 'https://kho.test/done/l1.json?expires=1&signature=a';
  await getUrlDone({ urlDone });
  expect([...phone.asked.keys()]).toEqual([urlDone]);
});
