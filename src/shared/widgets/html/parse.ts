import { Parser } from 'htmlparser2';

export type HtmlElement = {
  tag: string;
  attributes: Record<string, string>;
  children: HtmlNode[];
};
export type HtmlNode = string | HtmlElement;

/** What they hold is no text to read. */
const UNREAD = new Set(['script', 'style', 'head', 'title', 'template', 'iframe', 'object', 'svg']);

/** A text nested deeper than any editor does is drawn flat: drawing is recursive. */
const DEEPEST = 40;

/** Keeps the lines and indents of code. */
const asTyped = (text: string): HtmlNode[] =>
  text
    .split('\n')
    .flatMap((line, index) => [
      ...(index > 0 ? [{ tag: 'br', attributes: {}, children: [] }] : []),
      line.replace(/^ +| {2,}/g, blanks => '\u00a0'.repeat(blanks.length)),
    ]);

/** Reads HTML as a browser would, open tags and all. Nothing in it is ever run. */
export const parseHtml = (html: string): HtmlNode[] => {
  const top: HtmlElement = { tag: 'body', attributes: {}, children: [] };
  const open = [top];
  let unread = 0;

  const parser = new Parser({
    onopentag: (tag, attributes) => {
      if (UNREAD.has(tag)) unread++;
      const element = { tag, attributes, children: [] };
      const parent = open.at(-1) ?? top;
      if (unread === 0 && open.length <= DEEPEST) parent.children.push(element);
      open.push(open.length <= DEEPEST ? element : parent);
    },
    ontext: text => {
      if (unread > 0) return;
      const isTyped = open.some(({ tag }) => tag === 'pre');
      open.at(-1)?.children.push(...(isTyped ? asTyped(text) : [text]));
    },
    onclosetag: tag => {
      if (UNREAD.has(tag)) unread--;
      open.pop();
    },
  });
  parser.end(html);
  return top.children;
};
