const REAL = ['setImmediate', 'nextTick', 'queueMicrotask', 'performance'] as const;

/**
 * Time flies in these tests, but only between two steps of the event loop: the stand-in in the same
 * process gets to answer, however busy the machine. Its delays go by this clock too.
 */
export const withFastClock = () => {
  let isRunning = false;
  let running: Promise<void> | undefined;
  const run = async () => {
    while (isRunning) {
      await jest.advanceTimersByTimeAsync(5);
      await new Promise(resolve => setImmediate(resolve));
    }
  };
  beforeEach(() => {
    jest.useFakeTimers({ doNotFake: [...REAL] });
    isRunning = true;
    running = run();
  });
  afterEach(async () => {
    isRunning = false;
    await running;
    jest.useRealTimers();
  });
};
