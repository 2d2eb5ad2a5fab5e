import { escapeHtml } from '../../web-app/page.ts';

/** Texts are HTML; what stands between two `$` is a formula. */
export interface Question {
  content: string;
  options: string[];
  /** Position of the right option. */
  right: number;
  explain: string;
}

/** Questions of a subject by topic, the easy ones first. */
export type Topics = Record<string, Question[]>;

/** Where right options stand, one question after the other; each topic begins elsewhere. */
const PLACES = [1, 3, 0, 2, 2, 0, 3];

// A number must not break between its thousands.
const htmlOf = (text: string) => escapeHtml(text).replace(/(?<=\d) (?=\d{3}(?!\d))/g, '\u00a0');

/**
 * Three lines a question: what it asks; four options, the right one first; why. Formulas are written
 * as they are, without doubled backslashes.
 */
export function ask({ raw }: TemplateStringsArray): Question[] {
  const lines = raw
    .join('')
    .trim()
    .split(/\s*\n\s*/)
    .map(htmlOf);
  const shift = lines.join('').length;
  return lines.flatMap((content, index) => {
    if (index % 3) return [];
    const [answer = '', ...options] = (lines[index + 1] ?? '').split(' | ');
    const right = ((PLACES[index / 3] ?? 0) + shift) % 4;
    options.splice(right, 0, answer);
    return { content, options, right, explain: lines[index + 2] ?? '' };
  });
}
