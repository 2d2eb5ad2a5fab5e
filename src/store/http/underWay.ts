/** Requests under way: whatever starts the app anew would cancel them, and a hand-in with them. */
import { delay } from '@/shared/time';

/** Milliseconds. The requests of one hand-in follow one another; those of a test wait a second. */
const BETWEEN = 1_500;

let underWay = 0;
let lastEnd = Number.NEGATIVE_INFINITY;

export const noteRequest = <Result>(request: Promise<Result>): Promise<Result> => {
  underWay += 1;
  const end = () => {
    underWay -= 1;
    lastEnd = performance.now();
  };
  request.then(end, end);
  return request;
};

/** Resolves once there are none, or after so many milliseconds. */
export const requestsEnded = async (patience: number): Promise<void> => {
  const start = performance.now();
  const isBusy = () => underWay > 0 || performance.now() - lastEnd < BETWEEN;
  while (isBusy() && performance.now() - start < patience) await delay(200);
};
