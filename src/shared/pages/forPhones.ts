import { BEGINNINGS, escapeLessThan } from './lessThan';
import { withoutSymbolFont } from './symbolFont';

const insert = (html: string, places: number[], text: string): string =>
  [0, ...places].map((from, next) => html.slice(from, places[next])).join(text);

/** Elements that end the line before them. */
const LINES = /^(?:br|d[dlt]|div|h[1-6r]|li|ol|p|pre|t[abdfhr]\w*|ul)$/i;

/** Tags, formulas, hard blanks, and ordinary ones. */
const PIECES = new RegExp(
  `${BEGINNINGS.source}|\\$\\$?[^$<]+\\$\\$?|\\\\\\([^<]*?\\\\\\)|\\\\\\[[^<]*?\\\\\\]|((?:&nbsp;|&#160;|&#xa0;|\\u00a0)+)|[ \\t\\r\\n]+`,
  'gi',
);

/** More than a name, a number or a unit keeps together. */
const MANY = 4;

/**
 * Editors may write every blank as a hard one, and such a text would be a single line. It may break
 * there. The blanks stay as they are: a pupil's answer can be made of these words.
 */
const breakHardBlanks = (html: string): string => {
  const breaks: number[] = [];
  let joined: number[] = [];
  const endLine = () => {
    if (joined.length >= MANY) breaks.push(...joined);
    joined = [];
  };
  html.replace(
    PIECES,
    (piece: string, _text, tag: string | undefined, _attributes, hard: string | undefined, at) => {
      if (hard) joined.push(at + piece.length);
      else if (LINES.test(tag ?? '') || !piece.trim()) endLine();
      return piece;
    },
  );
  endLine();
  return insert(html, breaks, '<wbr>');
};

/** Pictures of less than 100 are formulas and signs: they need no line of their own. */
const ROW_PARTS =
  /<\/?(?:table|tr|img(?![^>]*[\s;"']width[=:]\s*["']?\d\d(?:px)?["';\s>]))(?=[\s/>])/gi;

/**
 * Tables of one row put a picture, or another table, beside a text. Stylesheets know them by this mark.
 */
const markPictureRows = (html: string): string => {
  const marks: number[] = [];
  const open: { at: number; rows: number; isWide: boolean }[] = [];
  html.replace(ROW_PARTS, (tag, at: number) => {
    const [table] = open;
    const name = tag.toLowerCase();
    if (table && name === '<tr') table.rows += 1;
    if (table && (name === '<img' || name === '<table')) table.isWide = true;
    if (name === '<table') open.unshift({ at: at + tag.length, rows: 0, isWide: false });
    if (name === '</table') {
      open.shift();
      if (table?.isWide && table.rows === 1) marks.push(table.at);
    }
    return tag;
  });
  marks.sort((one, other) => one - other);
  return insert(html, marks, ' data-beside');
};

/** Tables that ask for 200 or more, as an attribute or in their style. */
const WIDE =
  /<table(?=\s(?:[^>]*\s)?width=["']?(?:[2-9]|\d\d)\d\d["'\s>]|\s[^>]*["';\s]width:\s*(?:[2-9]|\d\d)\d\d(?:\.\d+)?p[xt])/gi;

const PIXELS: Record<string, number> = { pt: 4 / 3, in: 96, cm: 38, mm: 3.8, em: 16, rem: 16 };

const AT_LEFT = ['text-indent', 'margin', 'padding'].map(
  property => new RegExp(`[\\s"';]${property}(?:-left)?:[^;"']+`, 'gi'),
);

/** One length, or those of all sides. */
const pixels = (said: string = ''): number => {
  const [top = '0', right = top, , left = right] = said.match(/-?[.\d]+[a-z]*/gi) ?? [];
  return Number.parseFloat(left) * (PIXELS[left.replace(/[-.\d]+/, '').toLowerCase()] ?? 1);
};

/** Paragraphs that begin left of what holds them. Those of lists and dialogues have room for their indent. */
const markOutside = (html: string): string =>
  html.replace(/<p(?=\s[^>]*(?:indent|margin)[^:>]*:[^;>]*-[.\d])/gi, (start, at: number) => {
    const tag = html.slice(at, html.indexOf('>', at));
    const [indent = 0, margin = 0, padding = 0] = AT_LEFT.map(said =>
      pixels(tag.match(said)?.pop()),
    );
    return margin + padding + Math.min(indent, 0) < -1 ? `${start} data-outside` : start;
  });

/** What teachers write for paper, and in Word, so that phones can show it. */
export const forPhones = (html: string): string =>
  markOutside(markPictureRows(breakHardBlanks(escapeLessThan(withoutSymbolFont(html))))).replace(
    WIDE,
    '$& data-wide',
  );
