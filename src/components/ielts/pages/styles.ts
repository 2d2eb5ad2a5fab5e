import { type Html, style } from '@/shared/pages/html';
import base from './generated/styles/base';
import dropDowns from './generated/styles/dropDowns';
import flowChart from './generated/styles/flowChart';
import listening from './generated/styles/listening';
import passageDropDowns from './generated/styles/passageDropDowns';
import results from './generated/styles/results';
import tableGrid from './generated/styles/tableGrid';
import { StepKind } from './stepKinds';

const TEMPLATES: Record<number, string> = { 52: flowChart, 54: passageDropDowns };
const KINDS: Record<number, string> = {
  [StepKind.DropDowns]: dropDowns,
  [StepKind.Table]: tableGrid,
};

/** Of a page with one step of a reading. */
export const readingStyles = ({
  typeView,
  template,
}: {
  typeView?: number;
  template?: number;
}): Html =>
  style([base, TEMPLATES[template ?? 0], KINDS[typeView ?? 0]].filter(Boolean).join('\n'));

/** One for every kind of step, as such a page has several. */
export const listeningStyles = (): Html => style(`${base}\n${listening}`);

export const resultStyles = (): Html[] => [listeningStyles(), style(results)];
