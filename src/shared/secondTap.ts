/** Milliseconds. Long enough for the second tap of two, short enough for a pupil who knows the answer. */
export const DOUBLE_TAP = 500;

/**
 * Tells whether a tap follows another so soon that it was meant for what stood there before: of a list
 * whose rows move up when one is taken away, it would take the next one too.
 */
export const secondTaps = (): (() => boolean) => {
  let last = 0;
  return () => {
    const since = Math.abs(Date.now() - last);
    last = Date.now();
    return since < DOUBLE_TAP;
  };
};
