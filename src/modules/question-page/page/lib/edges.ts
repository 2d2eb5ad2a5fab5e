import { whenMoved } from '@/shared/pages/page/lib/layout';

const SCROLLING =
  '.question-scroll, .option-content, .content-explain, .box-explain, .mix-container > .content';

const mark = (box: Element): void => {
  const { scrollLeft, scrollWidth, clientWidth } = box;
  // Kids' pages scroll as a whole: their boxes let out what is dragged.
  const isScrolling = scrollWidth > clientWidth && getComputedStyle(box).overflowX !== 'visible';
  box.classList.toggle('more-left', isScrolling && scrollLeft > 1);
  box.classList.toggle('more-right', isScrolling && scrollWidth - clientWidth - scrollLeft > 1);
};

/** What is wider than its box fades out at the side where there is more of it. */
export const showEdges = (): void => {
  let isDue = false;
  whenMoved(() => {
    if (isDue) return;
    isDue = true;
    requestAnimationFrame(() => {
      isDue = false;
      document.querySelectorAll(SCROLLING).forEach(mark);
    });
  });
  document.addEventListener(
    'scroll',
    ({ target }) => {
      if (target instanceof Element && target.matches(SCROLLING)) mark(target);
    },
    true,
  );
};
