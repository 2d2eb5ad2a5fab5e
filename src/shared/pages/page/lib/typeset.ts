import type { Delimiters } from '../../formulas';

/** MathJax 2, as far as we use it. The library may be missing: a page must work without. */
type Hub = {
  Config(options: object): void;
  Queue(...steps: (unknown[] | (() => void))[]): void;
};

export const hub = (): Hub | undefined => (window as { MathJax?: { Hub?: Hub } }).MathJax?.Hub;

/**
 * To be called at once: any later, the library would set \[…\] as a display formula. It begins with
 * the whole page, unless the page sets its parts itself.
 */
export const configure = (delimiters: Delimiters, isInParts = false): void =>
  hub()?.Config({
    processSectionDelay: 0,
    processUpdateDelay: 0,
    'fast-preview': { disabled: true },
    showMathMenu: false,
    messageStyle: 'none',
    skipStartupTypeset: isInParts,
    jax: ['input/TeX', 'output/HTML-CSS'],
    'HTML-CSS': {
      imageFont: null,
      mtextFontInherit: true,
      // A word counts as high as its line: the ² of "m²" would stand far above it. The line is made
      // lower, and nothing cut off at its edge.
      styles: {
        '.MathJax .msubsup .mtext': { 'line-height': 0 },
        '.MathJax .msubsup .mtext span': { 'line-height': 0.6 },
        '.MathJax span': { clip: 'auto !important' },
      },
    },
    tex2jax: { preview: 'none', processEscapes: false, ...delimiters },
  });

/** Sets the formulas of the elements, or of the whole page. */
export const typeset = (elements?: Element[], done?: () => void): void => {
  const mathJax = hub();
  mathJax?.Queue(['Typeset', mathJax, elements]);
  if (done) mathJax ? mathJax.Queue(done) : done();
};
