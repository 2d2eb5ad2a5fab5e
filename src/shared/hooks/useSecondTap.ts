import { useCallback, useRef } from 'react';

/** Milliseconds. */
const DOUBLE_TAP = 500;

/**
 * Whether a tap follows another so soon that it was meant for what stood there before: of a list whose
 * rows move up when one is taken away, it would take the next one too.
 */
export const useSecondTap = () => {
  const last = useRef(0);
  return useCallback(() => {
    const since = Math.abs(Date.now() - last.current);
    last.current = Date.now();
    return since < DOUBLE_TAP;
  }, []);
};
