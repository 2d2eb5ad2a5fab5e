import type { TextStyle } from 'react-native';
import type { HtmlElement, HtmlNode } from './parse';
import { ownStyle, splitStyle, TAGS } from './styles';

export type TagStyles = Record<string, TextStyle | undefined>;
export type Piece = { text: string; style?: TextStyle; href?: string };

const raisable = '0123456789+-=()n';
const RAISED: Record<string, string> = { sup: '⁰¹²³⁴⁵⁶⁷⁸⁹⁺⁻⁼⁽⁾ⁿ', sub: '₀₁₂₃₄₅₆₇₈₉₊₋₌₍₎ₙ' };

/** Native text can't be moved up or down: x² and H₂O use the signs made for it. */
const raise = (text: string, tag: 'sup' | 'sub') => {
  const signs = [...text.trim()].map(sign => RAISED[tag]?.[raisable.indexOf(sign)]);
  if (signs.every(Boolean)) return signs.join('');
  return tag === 'sup' ? `^${text}` : text;
};

export const styleOf = (element: HtmlElement, tagsStyles: TagStyles): TextStyle => ({
  ...TAGS[element.tag],
  ...tagsStyles[element.tag],
  ...ownStyle(element),
});

/** Only what opens a page, a letter or a call. */
export const linkOf = ({ tag, attributes: { href = '' } }: HtmlElement) => {
  if (tag !== 'a') return undefined;
  const address = href.trim().replace(/^\/\//, 'https://');
  return /^(https?:\/\/|mailto:|tel:)/i.test(address) ? address : undefined;
};

const collect = (nodes: HtmlNode[], tags: TagStyles, within: Omit<Piece, 'text'>): Piece[] =>
  nodes.flatMap(node => {
    if (typeof node === 'string') return [{ ...within, text: node.replace(/[ \t\r\n\f]+/g, ' ') }];
    if (node.tag === 'br') return [{ text: '\n' }];
    const href = linkOf(node);
    const pieces = collect(node.children, tags, {
      ...within,
      ...(href && { href }),
      style: { ...within.style, ...splitStyle(styleOf(node, tags)).text },
    });
    const { tag } = node;
    return tag === 'sup' || tag === 'sub'
      ? pieces.map(piece => ({ ...piece, text: raise(piece.text, tag) }))
      : pieces;
  });

/** The pieces of one paragraph, with blanks where a browser would show them. */
export const toPieces = (nodes: HtmlNode[], tags: TagStyles): Piece[] => {
  const pieces: Piece[] = [];
  let atStart = true;
  for (const piece of collect(nodes, tags, {})) {
    const previous = pieces.at(-1);
    if (piece.text === '\n' && previous) previous.text = previous.text.replace(/ $/, '');
    const text = atStart ? piece.text.replace(/^ /, '') : piece.text;
    if (!text) continue;
    pieces.push({ ...piece, text });
    atStart = /[ \n]$/.test(text);
  }
  const last = pieces.at(-1);
  // A browser doesn't show the last break of a paragraph either.
  if (last) last.text = last.text.replace(/[ \n]$/, '');
  return pieces.filter(({ text }) => text);
};
