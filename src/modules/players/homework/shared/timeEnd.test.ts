import { act, renderHook } from '@testing-library/react-native';
import { useHomeworkCountdown } from './timeEnd';

jest.mock('@/platform/app-state', () => require('@/platform/app-state/fake'));
const { become } = require('@/platform/app-state/fake');

afterEach(() => jest.useRealTimers());

test.each([
  ['on a dead line', undefined, 0],
  ['with a phone that is 90 seconds fast', 90, 90],
])('the time is over at its end %s', async (_case, fast, late) => {
  jest.useFakeTimers();
  jest.spyOn(globalThis, 'fetch').mockImplementation((_, { signal } = {}) =>
    fast === undefined
      ? new Promise((_resolve, reject) => {
          signal?.addEventListener('abort', () => reject(new Error('aborted')));
        })
      : Promise.resolve(new Response(JSON.stringify({ unixtime: Date.now() / 1000 - fast }))),
  );
  const end = jest.fn();
  const endTime = Date.now() / 1000 + 60;
  await renderHook(() => useHomeworkCountdown(endTime, end));
  await jest.advanceTimersByTimeAsync((60 + late - 2) * 1000);
  expect(end).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(4_000);
  expect(end).toHaveBeenCalledTimes(1);
});

test('a clock that is set ahead after a look at another app ends nothing', async () => {
  jest.useFakeTimers();
  let ahead = 0;
  jest
    .spyOn(globalThis, 'fetch')
    .mockImplementation(async () =>
      Response.json({ unixtime: Math.floor(Date.now() / 1000) - ahead }),
    );
  const end = jest.fn();
  const endTime = Date.now() / 1000 + 600;
  const { result } = await renderHook(() => useHomeworkCountdown(endTime, end));
  await act(async () => become('active'));
  ahead = 3_600;
  jest.setSystemTime(Date.now() + ahead * 1000);
  await act(() => jest.advanceTimersByTimeAsync(5_000));
  expect(end).not.toHaveBeenCalled();
  expect(result.current).toBeGreaterThan(590);
});
