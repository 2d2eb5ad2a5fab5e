import { useEffect } from 'react';
import { useScreenNavigation } from '../navigation/screen';
import { useSteady } from './useSteady';

/** Runs the newest `step` each time the pupil comes back to the screen, not when it opens. */
export const useOnReturn = (step: () => void): void => {
  const navigation = useScreenNavigation();
  const run = useSteady(step);
  useEffect(() => {
    let wasLeft = false;
    const stops = [
      navigation.addListener('blur', () => {
        wasLeft = true;
      }),
      navigation.addListener('focus', () => {
        if (wasLeft) run();
      }),
    ];
    return () => {
      for (const stop of stops) stop();
    };
  }, [navigation, run]);
};
