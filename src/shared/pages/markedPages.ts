import { MARK_RIGHT_ICON_URL, MARK_WRONG_ICON_URL } from '@/shared/settings';
import marks from './generated/scripts/marks';
import sheet from './generated/styles/marks';
import { html, include, script, style } from './html';
import type { MarkedPage } from './marks';

/** Photographed homework with the teacher's marks, one page under the other. */
export const FabricSchoolPmg = (pages: readonly MarkedPage[] | undefined): string => {
  if (!Array.isArray(pages) || pages.length === 0) return '';
  return html`<html>
<head>
<title>fabric</title>
<meta charset="utf-8">
<meta name="viewport" content="initial-scale=1, maximum-scale=1">
${include('jquery.min.js')}${include('fabric.min.js')}${style(sheet)}</head>
<body>
<div id="content"></div>
${script(marks, { pages, right: MARK_RIGHT_ICON_URL, wrong: MARK_WRONG_ICON_URL })}</body>
</html>
`.text;
};
