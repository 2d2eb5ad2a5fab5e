import { useEffect, useId } from 'react';
import { keepAwake, letSleep } from '@/platform/keep-awake';

/** The phone stays awake while `isOn`: an iPhone that sleeps sends nothing. */
export const useAwake = (isOn: boolean): void => {
  const reason = useId();
  useEffect(() => {
    if (!isOn) return undefined;
    const held = keepAwake(reason);
    // A browser can't let go of what it hasn't got yet.
    return () => void held.then(() => letSleep(reason));
  }, [isOn, reason]);
};
