import type { TypeApp } from '@/shared/constants/playerEnums';
import { page } from '@/modules/question-page/document';
import { html, include, style } from './html';
import { configsMathJaxJs } from '@/modules/question-page/scripts/bridge';
import { served } from './soundHtml';

// Invisible until the formulas are set.
const SHEET = `body{margin:0;padding:16px;font-size:16px;opacity:0;font-family:-apple-system,sans-serif}
img,video,iframe{max-width:100%}
img{height:auto}`;

/** A concept's own page. All editions share its look. */
export const renderWebReview = (content: string | undefined, _typeApp: TypeApp): string =>
  page({
    styles: [style(SHEET)],
    root: html`<div id="container-fluid" class="container-fluid">${served(content)}</div>`,
    scripts: [include('jquery.min.js'), include('MathJax.min.js'), configsMathJaxJs()],
  });
