import { UIManager } from 'react-native';

const manager = UIManager as unknown as { focus(element: HTMLElement): void };
const { focus } = manager;

/**
 * A modal gives the focus back when it has faded out, and the browser scrolls there. A list would
 * jump away under the next tap, which was lost, and whoever typed elsewhere by then typed into nothing.
 */
manager.focus = element => {
  const isAskedFor = element.matches('input, textarea, select, [aria-modal] *');
  if (isAskedFor) focus(element);
  else if (document.activeElement === document.body) element.focus({ preventScroll: true });
};

/**
 * A modal holds the focus until it has faded out, and while the next one over it fades in: what was
 * written there at once went into nothing.
 */
document.addEventListener(
  'focus',
  event => {
    // Layers of the app itself call themselves dialogs too, and lie below.
    const holder = [...document.querySelectorAll('[role=dialog][aria-modal]')].at(-1);
    const entered = event.target instanceof Element && event.target.closest('[aria-modal]');
    if (!holder || !entered || holder.contains(entered)) return;
    const isGoing = getComputedStyle(holder).pointerEvents === 'none';
    const isAbove = holder.compareDocumentPosition(entered) === Node.DOCUMENT_POSITION_FOLLOWING;
    if (isGoing || isAbove) event.stopImmediatePropagation();
  },
  true,
);
