import type { TypeApp } from '@/shared/constants/playerEnums';
import { page } from './document';
import { html, include, raw, style } from './html';
import { configsMathJaxJs } from './scripts/bridge';

// Invisible until the formulas are set.
const SHEET = `body{margin:0;padding:16px;font-size:16px;opacity:0;font-family:-apple-system,sans-serif}
img,video,iframe{max-width:100%}`;

/** A concept's own page. All editions share its look. */
export const renderWebReview = (content: string | undefined, _typeApp: TypeApp): string =>
  page({
    styles: [style(SHEET)],
    root: html`<div id="container-fluid" class="container-fluid">${raw(content)}</div>`,
    scripts: [include('jquery.min.js'), include('MathJax.min.js'), configsMathJaxJs()],
  });
