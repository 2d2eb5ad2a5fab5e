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
