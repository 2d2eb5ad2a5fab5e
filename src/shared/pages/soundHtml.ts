import { Tokenizer } from 'htmlparser2';
import { framedFilms } from './films';
import { forPhones } from './forPhones';
import { type Html, raw } from './html';

const words = (text: string) => text.split(' ');

const VOID = words(
  'area base basefont bgsound br col embed frame hr image img input keygen link meta param source track wbr',
);

/** Browsers let these overlap other elements, and reopen them behind an element that closed them. */
const FORMATTING = words('a b big code em font i nobr s small strike strong tt u');

const CELLS = words('td th caption');
const SECTIONS = words('tbody thead tfoot colgroup');
const PARTS = ['tr', ...CELLS, ...SECTIONS];

/** They may lack their end tags. */
const OPTIONAL = [...words('li dd dt option optgroup rt rp'), ...PARTS];

/** Drawings and formulas, and what in them may hold HTML. */
const FOREIGN = ['svg', 'math'];
const HOLDS_HTML = words('foreignobject desc title mi mo mn ms mtext');

/** HTML that stands in a drawing ends it. */
const ENDS_FOREIGN = words(
  'blockquote body center dd div dl dt h1 li menu ol pre ruby span sub sup table ul var',
);

/** Tags that end what is open by beginning, and the elements that keep them from it. */
const RESTARTS = [
  { tags: ENDS_FOREIGN, ends: FOREIGN, within: HOLDS_HTML },
  { tags: ['li'], ends: ['li'], within: words('ul ol menu dir td th') },
  { tags: ['dd', 'dt'], ends: ['dd', 'dt'], within: ['dl', 'td', 'th'] },
  { tags: ['option', 'optgroup'], ends: ['option'], within: ['select', 'optgroup'] },
  { tags: ['select', 'input', 'textarea'], ends: ['select'], within: [] },
  { tags: ['button'], ends: ['button'], within: ['td', 'th'] },
  { tags: ['td', 'th'], ends: CELLS, within: ['table'] },
  { tags: ['tr'], ends: ['tr', ...CELLS], within: ['table'] },
  { tags: ['caption', ...SECTIONS], ends: PARTS, within: ['table'] },
  { tags: ['table'], ends: ['table'], within: CELLS },
];

const last = (open: string[], names: string[]) =>
  Math.max(...names.map(name => open.lastIndexOf(name)), -1);

const endTags = (names: string[]) =>
  names
    .reverse()
    .map(name => `</${name}>`)
    .join('');

const ignore = () => {};

/**
 * HTML that ends what it begins, and ends nothing else: put into a page, it can neither swallow what
 * follows nor close what holds it. Sound HTML comes back as it was.
 */
export const soundHtml = (served: string): string => {
  const text = forPhones(served);
  if (!text.includes('<')) return text;

  const open: string[] = [];
  const formats: { name: string; depth: number }[] = [];
  let sound = '';
  let done = 0;

  const put = (at: number, tags: string, next = at) => {
    sound += text.slice(done, at) + tags;
    done = next;
  };
  /** Said aloud where browsers might see it otherwise. */
  const closeFrom = (position: number) => {
    const closed = open.splice(position);
    return closed.every(name => OPTIONAL.includes(name)) ? '' : endTags(closed);
  };
  /** Any heading's end tag ends any heading. */
  const nameAt = (start: number, end: number) =>
    text
      .slice(start, end)
      .toLowerCase()
      .replace(/^h[1-6]$/, 'h1');
  const isInForeignContext = () => last(open, FOREIGN) > last(open, HOLDS_HTML);

  /** Without a table, browsers pass over them. */
  const isLostPart = (part: string) => PARTS.includes(part) && !open.includes('table');

  let start = 0;
  let name = '';
  const begin = () => {
    for (const { tags, ends, within } of RESTARTS) {
      if (!tags.includes(name)) continue;
      const holder = last(open, within);
      const ended = open.findIndex((one, position) => position > holder && ends.includes(one));
      if (ended >= 0) put(start, closeFrom(ended));
    }
    if (FORMATTING.includes(name)) formats.push({ name, depth: open.length });
    else if (name !== 'p' && !VOID.includes(name) && !isLostPart(name)) open.push(name);
  };

  const end = (from: number, to: number) => {
    const ended = nameAt(from, to);
    if (FORMATTING.includes(ended)) {
      // It doesn't reach out of these.
      const holder = last(open, ['select', 'table', ...CELLS]);
      const position = formats.findIndex(({ name, depth }) => name === ended && depth > holder);
      if (position >= 0) formats.splice(position, 1);
      return;
    }
    // Where none is open, browsers make an empty one of it.
    if (ended === 'p' || VOID.includes(ended)) return;
    const position = open.lastIndexOf(ended);
    const isOpen =
      position >= last(open, ['table', ...PARTS].includes(ended) ? ['table'] : ['table', ...CELLS]);
    if (position >= 0 && isOpen) {
      put(from - 2, closeFrom(position + 1));
      open.pop();
    } else {
      put(from - 2, '', text.indexOf('>', to) + 1);
    }
  };

  const tokenizer = new Tokenizer(
    { decodeEntities: false },
    {
      onopentagname: (from, to) => {
        start = from - 1;
        name = nameAt(from, to);
      },
      onopentagend: begin,
      onselfclosingtag: () => {
        const isHtml = !isInForeignContext() && !FOREIGN.includes(name);
        // HTML knows no other end than an end tag.
        if (isHtml || ENDS_FOREIGN.includes(name) || FORMATTING.includes(name)) begin();
      },
      onclosetag: end,
      isInForeignContext,
      onattribdata: ignore,
      onattribentity: ignore,
      onattribend: ignore,
      onattribname: ignore,
      oncdata: ignore,
      oncomment: ignore,
      ondeclaration: ignore,
      onend: ignore,
      onprocessinginstruction: ignore,
      ontext: ignore,
      ontextentity: ignore,
    },
  );
  tokenizer.write(text);
  tokenizer.end();
  return sound + text.slice(done) + closeFrom(0) + endTags(formats.map(format => format.name));
};

/** HTML of the server. Never for a pupil's texts, ids or addresses. */
export const served = (text: string | null | undefined): Html =>
  raw(framedFilms(soundHtml(text ?? '')));
