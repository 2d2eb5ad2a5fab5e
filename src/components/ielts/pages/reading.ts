import { html } from '@/shared/pages/html';
import { served } from '@/shared/pages/soundHtml';
import type { IeltsMaterial, IeltsQuestionStep } from '@/store/ielts-practice/types';
import { column, ieltsDocument, sheet, stepHeader } from './document';
import { getScriptHtml } from './scripts';
import { readingStyles } from './styles';

/** Template of a step that is answered in the passage, never in the sheet. */
export const IN_PASSAGE = 54;

/** Whether the material's first step has its gaps in the passage. No other may. */
export const isAnsweredInPassage = (material: IeltsMaterial | undefined): boolean =>
  material?.data?.[0]?.template === IN_PASSAGE;

/** The passage, with the gaps of its first step if they stand in it. */
export const htmlRenderContent = (material: IeltsMaterial | undefined): string => {
  if (!material || Object.keys(material).length === 0) return '';
  const step = isAnsweredInPassage(material) ? material.data[0] : undefined;
  return ieltsDocument({
    styles: [sheet('numbrook.css'), readingStyles(step ?? {})],
    body: html`${step && stepHeader(step.numberQuestion, `${step.indexStart + 1}-${step.indexEnd + 1}`)}${column(
      html`<div class="paragraph">${served(step?.question)}</div><div class="paragraph">${served(material.contentHtml)}</div>`,
    )}`,
    scripts: step && [getScriptHtml(step, true)],
  });
};

/** One step, for the sheet over the passage. */
export const htmlRenderQs = (step: IeltsQuestionStep | undefined): string => {
  if (!step || Object.keys(step).length === 0) return '';
  return ieltsDocument({
    styles: [sheet('numbrook.css'), readingStyles(step)],
    body: column(served(step.question)),
    scripts: [getScriptHtml(step)],
  });
};
