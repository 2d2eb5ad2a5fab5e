import { createContext, useContext, useEffect, useState } from 'react';
import { DOUBLE_TAP } from '@/shared/secondTap';

/** What the player's buttons are about: a question, and whether it is answered yet. */
export const PlaceContext = createContext('');

/**
 * Whether a button has stood here with its present meaning for half a second. A second tap meant
 * for what was here before must not hit what has just taken its place: it would skip a question
 * unseen, or leave without the result.
 */
export const useSettled = (): boolean => {
  const place = useContext(PlaceContext);
  const [settled, setSettled] = useState<string>();
  useEffect(() => {
    const timer = setTimeout(() => setSettled(place), DOUBLE_TAP);
    return () => clearTimeout(timer);
  }, [place]);
  return settled === place;
};
