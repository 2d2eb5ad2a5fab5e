import { useCallback, useEffect, useRef } from 'react';

/**
 * Tells a late reply from the newest one:
 *
 *     const isNewest = ask();
 *     const reply = await load(subjectId);
 *     if (isNewest()) show(reply);
 *
 * Nothing is newest any more once the component is gone.
 */
export const useLatest = () => {
  const count = useRef(0);
  useEffect(
    () => () => {
      count.current += 1;
    },
    [],
  );
  return useCallback(() => {
    count.current += 1;
    const own = count.current;
    return () => own === count.current;
  }, []);
};
