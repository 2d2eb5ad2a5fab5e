import { useCallback, useEffect, useRef, useState } from 'react';

type After<Value> = (value: Value) => void;

/**
 * A held value whose setter takes a step to run once, when the screen shows the changed value.
 * Public, unused here.
 */
export const stateWithCallback = <Value>(
  initial: Value,
): [Value, (value: Value, after?: After<Value>) => void] => {
  const [value, setValue] = useState(initial);
  const shown = useRef(initial);
  const after = useRef<After<Value>>(undefined);

  useEffect(() => {
    if (Object.is(shown.current, value)) return;
    shown.current = value;
    const step = after.current;
    after.current = undefined;
    step?.(value);
  }, [value]);

  const set = useCallback((next: Value, step?: After<Value>) => {
    if (step) after.current = step;
    setValue(next);
  }, []);
  return [value, set];
};
