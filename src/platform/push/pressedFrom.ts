import { getAppState, onAppStateChange } from '../app-state';
import type { PressedFrom } from './types';

const A_MOMENT = 1_000;

/**
 * Systems tell of a press late, when the app may already be open again, and Android covers an open
 * app for a moment as it delivers one. So an app was in the background if it has been away for
 * longer than a moment and came back, if at all, just now.
 */
export const watchWhereabouts = () => {
  let away = getAppState() !== 'active';
  let left = 0;
  let returned = 0;
  const stop = onAppStateChange(state => {
    if (away === (state !== 'active')) return;
    away = !away;
    if (away) left = Date.now();
    else returned = Date.now();
  });
  const pressedFrom = (): PressedFrom => {
    const now = Date.now();
    const wasAway = (away ? now : returned) - left > A_MOMENT;
    return wasAway && (away || now - returned < A_MOMENT) ? 'background' : 'foreground';
  };
  return { pressedFrom, stop };
};
