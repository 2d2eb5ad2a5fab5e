import paper from '@/shared/pages/generated/styles/paper';
import { html, script, style } from '@/shared/pages/html';
import { served } from '@/shared/pages/soundHtml';
import height from '../pages/generated/scripts/height';

/** The content stands on its own: without margins that would leave the measured box. */
const STYLE = `body{display:flow-root;margin:0;padding:8px 12px;background:#f8f9fa;color:#2c2c2c;font:17px/1.5 system-ui,sans-serif;overflow-wrap:break-word}
p{margin:.4em 0}img,video,iframe{max-width:100%}img{height:auto}`;

/** A question as the services write it. The page can't scroll: it tells its height. */
export const contentPage = (content: string): string =>
  html`<!DOCTYPE html>
<html lang="en">
<head>
<meta charset="UTF-8">
<meta name="viewport" content="width=device-width,initial-scale=1,shrink-to-fit=no">
${style(paper)}${style(STYLE)}</head>
<body>${served(content)}${script(height)}</body>
</html>
`.text;
