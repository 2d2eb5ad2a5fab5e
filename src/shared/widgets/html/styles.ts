import type { TextStyle } from 'react-native';
import { COLORS } from '@/shared/theme/colors';
import { RFFonsize } from '@/shared/theme/sizing';
import { textStyle } from '@/shared/theme/text';
import type { HtmlElement } from './parse';

/** Views pass no text style on to what they hold, so we do. */
const INHERITED = /^(color|font|text|lineHeight|letterSpacing)/;

export const splitStyle = (style: TextStyle): { text: TextStyle; box: TextStyle } => {
  const entries = Object.entries(style);
  return {
    text: Object.fromEntries(entries.filter(([key]) => INHERITED.test(key))),
    box: Object.fromEntries(entries.filter(([key]) => !INHERITED.test(key))),
  };
};

const bold: TextStyle = textStyle('bold');
const italic: TextStyle = { fontStyle: 'italic' };
const underlined: TextStyle = { textDecorationLine: 'underline' };
const struck: TextStyle = { textDecorationLine: 'line-through' };
const code: TextStyle = { fontFamily: 'monospace' };
const heading = (size: number): TextStyle => ({
  ...bold,
  fontSize: RFFonsize(size),
  lineHeight: RFFonsize(size * 1.4),
});

/** How tags look unless a screen says otherwise. */
export const TAGS: Record<string, TextStyle | undefined> = {
  h1: heading(22),
  h2: heading(20),
  h3: heading(18),
  h4: heading(16),
  h5: bold,
  h6: bold,
  b: bold,
  strong: bold,
  th: bold,
  i: italic,
  em: italic,
  cite: italic,
  u: underlined,
  ins: underlined,
  s: struck,
  del: struck,
  strike: struck,
  code,
  pre: { ...code, marginVertical: 5 },
  a: { color: COLORS.LINK_BLUE, ...underlined },
  p: { marginVertical: 5 },
  blockquote: {
    marginVertical: 5,
    paddingLeft: 10,
    borderLeftWidth: 3,
    borderLeftColor: COLORS._C4C4C4,
  },
};

/**
 * A colour that editors write down without being asked (black, greys, white) would vanish in one of
 * the two colour modes, so only real colours count.
 */
const realColor = (value = ''): string | undefined => {
  const hex = /^#([\da-f]{3}|[\da-f]{6})$/i.exec(value)?.[1];
  const parts = hex
    ? (hex.length === 3 ? [...hex].map(digit => digit + digit) : (hex.match(/../g) ?? [])).map(
        part => Number.parseInt(part, 16),
      )
    : /^rgba?\(\s*(\d+)\s*,\s*(\d+)\s*,\s*(\d+)\s*[,)]/i.exec(value)?.slice(1).map(Number);
  return parts && Math.max(...parts) - Math.min(...parts) > 40 ? value : undefined;
};

/** The little of an element's own style that carries meaning. */
export const ownStyle = ({ attributes }: HtmlElement): TextStyle => {
  const css = new Map(
    (attributes.style ?? '').split(';').map(rule => {
      const [name = '', value = ''] = rule.split(/:(.*)/s);
      return [name.trim().toLowerCase(), value.trim().toLowerCase()] as const;
    }),
  );
  const color = realColor(css.get('color') ?? attributes.color);
  const align = css.get('text-align') ?? attributes.align;
  const weight = css.get('font-weight') ?? '';
  const decoration = css.get('text-decoration') ?? '';
  return {
    ...(color && { color }),
    ...((align === 'center' || align === 'right' || align === 'justify') && { textAlign: align }),
    ...((weight === 'bold' || Number(weight) >= 600) && bold),
    ...(css.get('font-style') === 'italic' && italic),
    ...(decoration.includes('underline') && underlined),
    ...(decoration.includes('line-through') && struck),
  };
};
