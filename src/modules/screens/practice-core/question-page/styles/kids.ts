import templates from '../generated/styles/kids';
import kidsCommon from '../generated/styles/kidsCommon';
import { type Html, html, nothing, style } from '../html';
import { isKids } from '../kinds';

export const commonStyle = (): Html => style(kidsCommon);

/** Only a number names a template: texts get the common sheet alone. */
const templateStyle = (template: unknown): Html => {
  const sheet = typeof template === 'number' && templates[`template${template}`];
  return sheet ? style(sheet) : nothing;
};

export const getKidsStyle = (template?: number, typeAnswer?: number): Html =>
  isKids(typeAnswer) ? html`${commonStyle()}${templateStyle(template)}` : nothing;

export const getAllStylesKids = (): Html =>
  html`${Array.from({ length: 100 }, (_, template) => getKidsStyle(template, 4))}`;
