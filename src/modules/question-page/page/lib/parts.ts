/** Long pages set their formulas part by part, what is in sight first. Nobody sees a formula's source. */
import { fetchIcons } from '@/shared/pages/page/lib/icons';
import { tellMoved } from '@/shared/pages/page/lib/layout';
import { tellShown } from '@/shared/pages/page/lib/signals';
import { typeset } from '@/shared/pages/page/lib/typeset';

/** A formula library that fails or hangs must not keep the questions from the pupil. */
const LONGEST_WAIT = 3000;

const UNSET = 'unset';
const FORMULA = /\$|\\[([]|\\begin/;

let isRunning = false;
let isShown = false;
let watch: ReturnType<typeof setTimeout>;

const unset = () => Array.from(document.getElementsByClassName(UNSET)) as HTMLElement[];

export const isAllSet = (): boolean => unset().length === 0;

const reveal = (parts: Element[]): void => {
  for (const part of parts) part.classList.remove(UNSET);
};

const showPage = (): void => {
  if (isShown) return;
  isShown = true;
  document.body.style.opacity = '1';
  fetchIcons();
  tellShown();
};

/** Safari doesn't hold the text in sight when something above it grows. */
const isHeld = CSS.supports('overflow-anchor', 'auto');

/** All that is in sight, or else the next one below it, or at last above. */
const nextParts = (): HTMLElement[] => {
  const parts = unset();
  const places = parts.map(part => part.getBoundingClientRect());
  const inSight = parts.filter((_, index) => {
    const { top = 0, bottom = 0 } = places[index] ?? {};
    return bottom > 0 && top < window.innerHeight;
  });
  if (inSight.length > 0) return inSight;
  showPage();
  const below = parts.find((_, index) => (places[index]?.top ?? 0) > 0);
  return [below ?? parts[parts.length - 1]].filter((part): part is HTMLElement => Boolean(part));
};

const step = (): void => {
  const parts = nextParts();
  const [first] = parts;
  clearTimeout(watch);
  if (!first) {
    isRunning = false;
    return;
  }
  watch = setTimeout(() => {
    reveal(unset());
    showPage();
  }, LONGEST_WAIT);
  const isAbove = !isHeld && first.getBoundingClientRect().bottom <= 0;
  const before = isAbove ? first.offsetHeight : 0;
  typeset(parts, () => {
    reveal(parts);
    if (isAbove) window.scrollBy(0, first.offsetHeight - before);
    tellMoved();
    // A finger comes first.
    setTimeout(step);
  });
};

/** Begins with whatever has come since. */
export const setParts = (): void => {
  reveal(unset().filter(part => !FORMULA.test(part.textContent ?? '')));
  if (isRunning) return;
  isRunning = true;
  // The library may only now be fetched: it forgets what it is asked until then.
  typeset([], step);
};
