import { page } from '@/shared/pages/document';
import { configsMathJaxJs, type Delimiters } from '@/shared/pages/formulas';
import { html, script } from '@/shared/pages/html';
import waiting from './generated/scripts/waiting';
import { getCommonPostMessageJs, getLibraryJs } from './scripts/bridge';

/** The page's function that takes a question's whole document. */
export const TAKE_DOCUMENT = 'takeDocument';

/**
 * A page without a question, for `TAKE_DOCUMENT`. Libraries start for what they find on a page: it
 * holds a formula with the usual fonts, something to drag and, if an essay may come, an editor's
 * place. `delimiters` are those of its question: they can't be changed later.
 */
export const renderWaitingPage = (expectsEssay = false, delimiters?: Delimiters): string =>
  page({
    styles: [],
    root: html`<div id="container-fluid" style="opacity:0">$\\sqrt{\\frac{x^2}{2}}$<div class="drop-zone"></div>${expectsEssay && html`<div id="editor"></div>`}</div>`,
    scripts: [
      getCommonPostMessageJs(),
      getLibraryJs(),
      configsMathJaxJs(delimiters),
      script(waiting),
    ],
  });
