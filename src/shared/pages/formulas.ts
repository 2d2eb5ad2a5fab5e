import formulas from './generated/scripts/formulas';
import { script } from './html';

/** What stands around a formula, and whether a backslash makes a plain dollar of one. */
export type Delimiters = {
  inlineMath: [begin: string, end: string][];
  displayMath: [begin: string, end: string][];
  processEscapes?: boolean;
};

/** In questions, whose authors put "\[…\]" into a line. */
export const QUESTIONS: Delimiters = {
  inlineMath: [
    ['$', '$'],
    ['\\(', '\\)'],
    ['\\[', '\\]'],
  ],
  displayMath: [['$$', '$$']],
};

/** In mock exams and bookmarks: as in questions, but a dollar behind a backslash is money. */
export const MOCK_EXAMS: Delimiters = { ...QUESTIONS, processEscapes: true };

/** In lessons: a single dollar is money, behind a backslash too, and "\[…\]" has a line of its own. */
export const LESSONS: Delimiters = {
  inlineMath: [['\\(', '\\)']],
  displayMath: [
    ['$$', '$$'],
    ['\\[', '\\]'],
  ],
  processEscapes: true,
};

/**
 * Keeps the page invisible until its formulas are set. Pages with `#container-fluid` only. A long page
 * shows once those in `first`, a selector, are set: the others come while they are out of sight.
 */
export const configsMathJaxJs = (delimiters: Delimiters = QUESTIONS, first?: string) =>
  script(formulas, { delimiters, first });
