import { type Html, html, raw } from '@/shared/pages/html';
import type { DataStandard } from './contract/question';

/**
 * A list for the root element's attributes, which stand in apostrophes. Entities first: a pupil's
 * "&quot;" must come back as typed.
 */
export const listAttribute = (list: unknown[] | undefined): Html =>
  raw(
    JSON.stringify(list ?? [])
      .replace(/&/g, '&amp;')
      .replace(/'/g, '&#39;'),
  );

/** An absent value reads "undefined" here: page scripts and sheets look for that form. */
export const kindAttributes = ({ typeAnswer, typeView, stepId, template }: DataStandard): Html =>
  html`type-answer="${String(typeAnswer)}" type-view="${String(typeView)}" step-id="${String(stepId)}" template="${String(template)}"`;

export const kindClasses = ({ typeView, template }: DataStandard): string =>
  `typeview-${typeView} template-${template}`;
