import type { IeltsQuestionStep } from '@/store/ielts-practice/types';
import { ieltsDocument, sheet, stepList } from './document';
import { getScriptHtmls } from './scripts';
import { listeningStyles } from './styles';

/** All steps of a recording or of a set of words on one page. */
const listPage =
  (skill: 'listening' | 'vocabulary') =>
  (steps: IeltsQuestionStep[] | undefined): string =>
    steps?.length
      ? ieltsDocument({
          styles: [sheet('numbrook.css'), listeningStyles()],
          body: stepList(steps),
          scripts: [getScriptHtmls(skill, steps)],
        })
      : '';

export const listening = { htmlRenderContent: listPage('listening') };
export const vocabulary = { htmlRenderContent: listPage('vocabulary') };
