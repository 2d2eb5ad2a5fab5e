import { useEffect } from 'react';
import { useScreenNavigation } from '../navigation/screen';
import { useSteady } from './useSteady';

/**
 * Runs the newest `step` when another screen takes this one's place. A modal must close then: a
 * link or message can lead away while it is open, and it would cover what was opened.
 */
export const useOnLeave = (step: () => void): void => {
  const navigation = useScreenNavigation();
  const run = useSteady(step);
  useEffect(() => navigation.addListener('blur', run), [navigation, run]);
};
