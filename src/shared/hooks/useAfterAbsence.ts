import { useEffect, useState } from 'react';
import { getAppState, onAppStateChange } from '@/platform/app-state';
import { tokenRenewed } from '../account/renewal';
import { useScreenNavigation } from '../navigation/screen';
import { delay } from '../time';
import { useLatest } from './useLatest';
import { useSteady } from './useSteady';

/** Milliseconds. Whoever has just looked something up finds the screen as they left it. */
const LONG = 5 * 60_000;
/** A line often comes back a little later than the pupil, and a list is asked for once. */
const LATE_LINE = 2_000;

/**
 * Runs the newest `step` when the pupil sees the screen again after the app was away for more than
 * five minutes, maybe a night: what it shows is old. The token has been renewed by then where it was
 * due; where that fails, nothing runs before the next return.
 */
export const useAfterAbsence = (step: () => void): void => {
  const navigation = useScreenNavigation();
  const begin = useLatest();
  const run = useSteady(step);
  const [returns, setReturns] = useState(0);

  useEffect(() => {
    let leftAt = getAppState() === 'active' ? undefined : Date.now();
    let isDue = false;
    let line = Promise.resolve();
    const settle = async () => {
      if (!isDue || !navigation.isFocused()) return;
      const isNewest = begin();
      const [isUsable] = await Promise.all([tokenRenewed(), line]);
      if (!isUsable || !isNewest() || !navigation.isFocused()) return;
      // They only looked in: the next return is as good.
      if (getAppState() !== 'active') return;
      isDue = false;
      setReturns(count => count + 1);
    };
    const stops = [
      onAppStateChange(state => {
        if (state !== 'active') {
          leftAt ??= Date.now();
          return;
        }
        // Timers stand still while a phone sleeps, and its clock may have been set back meanwhile.
        if (leftAt !== undefined && Math.abs(Date.now() - leftAt) > LONG) isDue = true;
        if (isDue) line = delay(LATE_LINE);
        leftAt = undefined;
        void settle();
      }),
      navigation.addListener('focus', () => void settle()),
    ];
    return () => {
      for (const stop of stops) stop();
    };
  }, [navigation, begin]);

  // The step may have the token from its screen, which is drawn with the new one before this runs.
  useEffect(() => {
    if (returns > 0) run();
  }, [returns, run]);
};
