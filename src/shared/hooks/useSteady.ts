import { useCallback, useEffect, useRef } from 'react';

/** One function for as long as the component lives; it always does what the newest `step` does. */
export const useSteady = <Args extends unknown[]>(step: (...args: Args) => void) => {
  const newest = useRef(step);
  useEffect(() => {
    newest.current = step;
  });
  return useCallback((...args: Args) => newest.current(...args), []);
};
