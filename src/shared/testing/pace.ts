import { act, fireEvent } from '@testing-library/react-native';

/** The services really answer meanwhile, each within a few steps. */
const REAL = ['setImmediate', 'nextTick', 'queueMicrotask', 'performance'] as const;

export const step = (milliseconds: number) =>
  act(async () => {
    await jest.advanceTimersByTimeAsync(milliseconds);
    await new Promise(resolve => setImmediate(resolve));
  });

export const pass = async (milliseconds: number) => {
  for (let past = 0; past < milliseconds; past += 100) await step(100);
};

/** `fireEvent` waits for what the press begins, which may need the clock to go on. */
export const tap = (target: Parameters<typeof fireEvent.press>[0]) =>
  Promise.race([fireEvent.press(target), new Promise(resolve => setImmediate(resolve))]);

export const until = async (isThere: () => unknown) => {
  for (let count = 0; !isThere(); count += 1) {
    if (count > 3_000) throw new Error('It never came');
    await step(100);
  }
};

/**
 * For tests against the stand-in that wait for seconds, or for a time-out: they move the clock.
 * Before `withStandIn`, or what is still on its way arrives in the next test's world.
 */
export const withOwnClock = () => {
  beforeEach(() => {
    jest.useFakeTimers({ doNotFake: [...REAL] });
  });
  afterEach(async () => {
    await pass(30_000);
    jest.useRealTimers();
  });
};
