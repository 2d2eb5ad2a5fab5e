import { setStatusBar } from '@/platform/status-bar';
import type { StatusBarLook } from '@/platform/status-bar/types';

/** What the route on top was opened with. */
let ofRoute: StatusBarLook | undefined;
const claims: StatusBarLook[] = [];

const apply = () => {
  const look = claims.at(-1) ?? ofRoute;
  if (look) setStatusBar(look);
};

/** For the navigator. It may speak before a screen does or after it: the screen has the last word. */
export const dressStatusBar = (look: StatusBarLook): void => {
  ofRoute = look;
  apply();
};

/** For a screen with a look of its own. Returns what ends it. */
export const claimStatusBar = (look: StatusBarLook): (() => void) => {
  claims.push(look);
  apply();
  return () => {
    claims.splice(claims.indexOf(look), 1);
    apply();
  };
};
