import { type Html, html, nothing, script } from '@/shared/pages/html';
import { served } from '@/shared/pages/soundHtml';
import type { IeltsResultMaterial, IeltsResultStep } from '@/store/ielts-practice/types';
import { ieltsDocument, sheet, stepList } from './document';
import results from './generated/scripts/results';
import { isAnsweredInPassage } from './reading';
import { pageStep, type ResultArgs, texts } from './scripts';
import { resultStyles } from './styles';

export const getScriptHtmls = (steps: IeltsResultStep[]): Html =>
  script(results, {
    skill: 'listening',
    steps: steps.map(step => ({
      ...pageStep(step),
      saved: texts(step.userOptionText),
      right: texts(step.answerFreeText),
      checks: (step.dataAnswer ?? []).map(({ resultCheck }) => resultCheck === true),
    })),
  } satisfies ResultArgs);

/** A marked material: every step with its answers, and its explanation behind it. */
export const htmlRenderContentResult = (material: IeltsResultMaterial | undefined): string => {
  if (!material || Object.keys(material).length === 0) return '';
  const [first, ...rest] = material.data ?? [];
  const steps = first ? [first, ...rest] : [];
  if (first && isAnsweredInPassage(material)) {
    // Without the passage there would be no gaps to mark.
    steps[0] = {
      ...first,
      question: `<div class="paragraph">${served(material.contentHtml)}</div>${served(first.question)}`,
    };
  }
  return ieltsDocument({
    styles: [sheet('numbrook.css'), ...resultStyles()],
    body: stepList(steps, ({ explain }) =>
      explain ? html`<div class="explanation">${served(explain)}</div>` : nothing,
    ),
    scripts: [getScriptHtmls(steps)],
  });
};
