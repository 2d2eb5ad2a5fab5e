import type { TypeApp } from '@/shared/constants/playerEnums';
import { page } from './document';
import { configsMathJaxJs, type Delimiters } from './formulas';
import latePictures from './generated/scripts/latePictures';
import paper from './generated/styles/paper';
import { html, include, script, style } from './html';
import { served } from './soundHtml';

// Invisible until the formulas are set. Some phones darken pages by themselves: figures in dark ink
// would vanish.
const SHEET = `html{color-scheme:only light}
body{margin:0;background:#fff;padding:16px;font-size:16px;opacity:0;font-family:-apple-system,sans-serif}
img,video,iframe{max-width:100%}
img{height:auto}
.MathJax_Display{overflow-x:auto;overflow-y:hidden}`;

/** Lessons and advice are written for this one: its names in "…-o" draw nothing in a newer. */
export const OLD_ICONS = 'font47/css/font-awesome.min.css';

/**
 * A text of the server to read: a concept, a theory, an advice. All editions share its look. Unless
 * it says otherwise, its formulas are written as in questions.
 */
export const renderWebReview = (
  content: string | undefined,
  _typeApp: TypeApp,
  delimiters?: Delimiters,
  icons?: string,
  zooms = false,
): string =>
  page({
    icons,
    zooms,
    styles: [style(paper), style(SHEET)],
    root: html`<div id="container-fluid" class="container-fluid">${served(content)}</div>`,
    scripts: [
      include('jquery.min.js'),
      include('MathJax.min.js'),
      script(latePictures),
      configsMathJaxJs(delimiters),
    ],
  });
