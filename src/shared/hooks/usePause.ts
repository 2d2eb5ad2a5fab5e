import { useCallback, useEffect, useRef } from 'react';

/**
 * A pause before a step:
 *
 *     await pause(350);
 *     dispatch(…);
 *
 * A newer pause takes its place, and the screen's end is its end: what waited then never goes on.
 */
export const usePause = () => {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);
  return useCallback(
    (milliseconds: number) =>
      new Promise<void>(resolve => {
        clearTimeout(timer.current);
        timer.current = setTimeout(resolve, milliseconds);
      }),
    [],
  );
};
