import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { onBackPress } from '@/platform/back-button';
import { useSteady } from './useSteady';

/** The phone's own button does what `step` does; it never closes this screen by itself. */
export const useBackButton = (step: () => void): void => {
  const isFocused = useIsFocused();
  const run = useSteady(step);
  useEffect(() => (isFocused ? onBackPress(() => run()) : undefined), [isFocused, run]);
};
