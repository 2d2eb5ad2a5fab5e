import { keyValueStore } from '@/platform/key-value-store';
import { mendStart } from './start';

const MINUTE = 60_000;
const begun = Date.UTC(2026, 4, 4);

/** Asks at a time of the device, where the public clock says another one, or nothing. */
const ask = async (device: number, real: number | undefined, start = begun) => {
  jest.spyOn(Date, 'now').mockReturnValue(device);
  jest.spyOn(globalThis, 'fetch').mockImplementation(async () => {
    if (real === undefined) throw new Error('dead');
    return new Response(JSON.stringify({ unixtime: real / 1000 }));
  });
  return (await mendStart('t1', 'u1', start)) ?? start;
};

test.each<[string, first: number | undefined, then: number | undefined, moved: number]>([
  ['was put forward', 0, -45, 45],
  ['was put back', 0, 45, -45],
  ['is wrong all along', -45, -45, 0],
  ['is a little off', 0, 0.2, 0],
  ['was set before anybody could ask', undefined, -45, 0],
  ['may have been set, which nobody can tell', 0, undefined, 0],
])('a clock that %s moves the start by as much', async (_what, first, then, moved) => {
  await keyValueStore.removeItem('@competitionClock+t1u1');
  const at = (ahead: number | undefined, device: number) =>
    ahead === undefined ? undefined : device + ahead * MINUTE;
  expect(await ask(begun, at(first, begun))).toBe(begun);
  const later = begun + 50 * MINUTE;
  expect(await ask(later, at(then, later))).toBe(begun + moved * MINUTE);
  // Once.
  expect(await ask(later, at(then, later), begun + moved * MINUTE)).toBe(begun + moved * MINUTE);
  // What was noted for another attempt says nothing about this one.
  expect(await ask(later, at(0, later), later)).toBe(later);
  jest.restoreAllMocks();
});

test('an answer of the public clock that slept with the phone says nothing', async () => {
  await keyValueStore.removeItem('@competitionClock+t1u1');
  jest.spyOn(globalThis, 'fetch').mockImplementation(async () => {
    jest.spyOn(Date, 'now').mockReturnValue(begun + 5 * MINUTE);
    return new Response(JSON.stringify({ unixtime: begun / 1000 }));
  });
  jest.spyOn(Date, 'now').mockReturnValue(begun);
  expect(await mendStart('t1', 'u1', begun)).toBeUndefined();
  expect(await ask(begun + 6 * MINUTE, begun + 6 * MINUTE)).toBe(begun);
  jest.restoreAllMocks();
});
