import { useEffect, useRef } from 'react';
import { useScreenNavigation } from '../navigation/screen';

/** Runs the newest `step` each time the pupil comes back to the screen, not when it opens. */
export const useOnReturn = (step: () => void): void => {
  const navigation = useScreenNavigation();
  const newest = useRef(step);
  useEffect(() => {
    newest.current = step;
  });
  useEffect(() => {
    let wasLeft = false;
    const stops = [
      navigation.addListener('blur', () => {
        wasLeft = true;
      }),
      navigation.addListener('focus', () => {
        if (wasLeft) newest.current();
      }),
    ];
    return () => {
      for (const stop of stops) stop();
    };
  }, [navigation]);
};
