import { isPad } from '@/platform/device-info';
import paper from '@/shared/pages/generated/styles/paper';
import { type Html, html, nothing, style } from '@/shared/pages/html';
import { Colors } from '@/shared/theme/editions';
import templates from '../generated/styles/kids';
import kidsCommon from '../generated/styles/kidsCommon';
import { isKids } from '../kinds';
import { roles } from './sheets';

/** Sheets hold the phone's sizes. */
const ON_IPAD: Record<number, Record<string, string>> = {
  24: { '--tile-width': '10rem', '--grid-width': '40rem' },
  32: { '--zone-height': '20rem', '--picture-width': '10rem' },
  33: { '--blank-text': '1.5rem', '--blank-width': '7rem' },
  69: { '--key-height': '4rem', '--key-corner': '20px', '--wider': '2rem' },
};

export const commonStyle = (): Html => style(kidsCommon);

/** Nothing for a template without a look of its own. */
export const getTemplate = (template: number): Html => {
  const sheet = templates[`template${template}`];
  if (!sheet) return nothing;
  // It restyles the school's option list, in the main edition's colours.
  const colors = template === 0 ? roles(Colors.velmora) : {};
  return style(sheet, { ...colors, ...(isPad && ON_IPAD[template]) });
};

/** Without a template it is a school's short answer. */
const paperStyle = (): Html => style(paper);

export const getKidsStyle = (template?: number, typeAnswer?: number): Html =>
  isKids(typeAnswer)
    ? // Only a number names a template: texts get the common sheet alone.
      html`${commonStyle()}${template === undefined && paperStyle()}${typeof template === 'number' && getTemplate(template)}`
    : nothing;

export const getAllStylesKids = (): Html =>
  html`${Array.from({ length: 100 }, (_, template) => getKidsStyle(template, 4))}`;
