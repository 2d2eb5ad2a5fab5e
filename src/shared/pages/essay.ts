import { type HtmlNode, parseHtml } from '@/shared/widgets/html/parse';
import { type Html, html, raw } from './html';

/** Editors wrap whatever they hold in one of these. */
const EDITED = /<(p|h[1-6]|ul|ol|blockquote|figure|div)(\s[^>]*)?>/i;

const KEPT = new Set(
  (
    'p h1 h2 h3 h4 h5 h6 ul ol li blockquote figure figcaption div span b strong i em u s sub sup ' +
    'table thead tbody tr th td'
  ).split(' '),
);

/** Written anew without attributes, so that nothing in it can run. */
const rewrite = (nodes: HtmlNode[]): Html[] =>
  nodes.map(node => {
    if (typeof node === 'string') return html`${node}`;
    const { tag, attributes, children } = node;
    if (tag === 'br') return raw('<br>');
    if (tag === 'img') {
      const { src = '', alt = '' } = attributes;
      return html`${/^(https?:|data:image\/)/i.test(src) && html`<img src="${src}" alt="${alt}">`}`;
    }
    const content = html`${rewrite(children)}`;
    return KEPT.has(tag) ? raw(`<${tag}>${content}</${tag}>`) : content;
  });

/** A pupil's essay: what was typed with an editor keeps its form, anything else is text. */
export const essayHtml = (essay: string): Html =>
  EDITED.test(essay)
    ? html`${rewrite(parseHtml(essay))}`
    : html`${essay.split('\n').map((line, place) => html`${place > 0 && raw('<br>')}${line}`)}`;
