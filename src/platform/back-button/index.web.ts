import { offerCommands } from '../browser-commands';
import type { BackButton, BackListener } from './types';

const listeners: BackListener[] = [];

/** An open modal takes the press before any screen. It closes by Escape, and stops that there. */
const closesModal = () => {
  const press = new KeyboardEvent('keyup', { key: 'Escape', bubbles: true });
  let isTaken = false;
  // Afterwards the event itself no longer knows.
  press.stopPropagation = () => {
    isTaken = true;
  };
  document.dispatchEvent(press);
  return isTaken;
};

const pressBack = () => {
  if (!closesModal()) [...listeners].reverse().some(listener => listener() !== false);
};

/*
 * The browser's own button: the tab's history has one step for each screen that can be left and
 * for each open modal, so that a press meets the app before it leaves the page. `steps()` tells
 * where the app stands, the entry's number where the history does; whenever they differ, the
 * history follows.
 */
let screens = 0;
/** Each modal has a box of its own beside the app, empty while it is closed. */
const boxes = new Set<Element>();
const steps = () => screens + [...boxes].filter(box => box.querySelector('[aria-modal]')).length;

let timer: ReturnType<typeof setTimeout> | undefined;
/** Steps that exist already; going to them needs no touch, while browsers skip a new one without. */
let top = 0;
let isMoving = false;

const here = (): number => history.state?.screens ?? 0;

/**
 * By the entry's own key where the browser knows it: `history.go` counts from where a step that is
 * still under way will end, one of the page before a reload too, and could lead out of the app.
 */
const moveBy = (distance: number) => {
  const { navigation } = window;
  // Firefox may not know where it is.
  const goal = navigation?.entries()[(navigation.currentEntry?.index ?? Number.NaN) + distance];
  if (!goal) return history.go(distance);
  // A newer step or a reload may take its place.
  const { committed, finished } = navigation.traverseTo(goal.key);
  for (const end of [committed, finished]) end?.catch(() => {});
};

const follow = () => {
  const target = steps();
  if (isMoving || here() === target) return;
  if (here() > target || target <= top) {
    isMoving = true;
    moveBy(target - here());
    return;
  }
  for (let step = here() + 1; step <= target; step += 1) {
    history.pushState({ screens: step }, '');
    top = step;
  }
};

offerCommands({ pressBack, historyFollows: () => !isMoving && here() === steps() });

/** One opening may leave several screens first: only where it ends counts. */
const followSoon = () => {
  clearTimeout(timer);
  timer = setTimeout(follow, 50);
};

if (typeof window !== 'undefined' && window.addEventListener) {
  top = here();
  // Firefox would also scroll lists to where others stood before a reload.
  history.scrollRestoration = 'manual';
  window.addEventListener('popstate', () => {
    if (isMoving) isMoving = false;
    else if (here() < steps()) pressBack();
    followSoon();
  });
  const modals = new MutationObserver(changes => {
    for (const { target, addedNodes, removedNodes } of changes) {
      if (target !== document.body) continue;
      for (const node of removedNodes) if (node instanceof Element) boxes.delete(node);
      for (const node of addedNodes) {
        if (!(node instanceof HTMLDivElement)) continue;
        boxes.add(node);
        modals.observe(node, { childList: true });
      }
    }
    followSoon();
  });
  modals.observe(document.body, { childList: true });
}

export const { onBackPress, exitApp, followScreens }: BackButton = {
  onBackPress: listener => {
    const own: BackListener = () => listener();
    listeners.push(own);
    return () => {
      const place = listeners.indexOf(own);
      if (place >= 0) listeners.splice(place, 1);
    };
  },
  exitApp: () => {},
  followScreens: count => {
    screens = count;
    followSoon();
  },
};
