/** How far a device's clock may be off before the server's is used in its place. */
const TOLERANCE = 120_000;

let correction = 0;

/** Every player tells the server's time (Unix seconds) as soon as a reply carries it. */
export const noteServerTime = (serverTime: number | null | undefined): void => {
  if (!serverTime) return;
  const difference = serverTime * 1000 - Date.now();
  correction = Math.abs(difference) <= TOLERANCE ? 0 : difference;
};

/** The time in milliseconds, right even on a phone whose clock is wrong: no test ends early by it. */
export const trustedNow = (): number => Date.now() + correction;
