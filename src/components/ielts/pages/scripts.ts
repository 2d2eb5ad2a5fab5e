import { type Html, script } from '@/shared/pages/html';
import type { IeltsQuestionStep } from '@/store/ielts-practice/types';
import type { IeltsPageSkill } from './answerMessage';
import answers from './generated/scripts/answers';
import type { StepKind } from './stepKinds';

/** A step as the page script gets it. */
export interface PageStep {
  typeView: StepKind;
  stepId: string;
  indexStart: number;
  indexEnd: number;
  saved: string[];
}

export interface PageArgs {
  skill: IeltsPageSkill;
  steps: PageStep[];
  /** The drop-downs stand in the passage: their bank's title goes with the bank. */
  isPassage?: boolean;
}

/** A step that was handed in: `saved` is what the pupil answered. */
export interface MarkedStep extends PageStep {
  right: string[];
  /** Whether each answer is right. */
  checks: boolean[];
}

export interface ResultArgs extends PageArgs {
  steps: MarkedStep[];
}

export const texts = (list: unknown[] | undefined): string[] =>
  (list ?? []).map(text => String(text ?? ''));

export const pageStep = (step: IeltsQuestionStep): PageStep => ({
  typeView: Number(step.typeView) as StepKind,
  stepId: String(step.stepId),
  indexStart: Number(step.indexStart),
  indexEnd: Number(step.indexEnd),
  saved: texts(step.dataOptionText),
});

/** For a page with one step of a reading. */
export const getScriptHtml = (step: IeltsQuestionStep, isPassage = false): Html =>
  script(answers, { skill: 'reading', steps: [pageStep(step)], isPassage } satisfies PageArgs);

/** For a page that holds all steps of a recording or a set of words. */
export const getScriptHtmls = (
  skill: Exclude<IeltsPageSkill, 'reading'>,
  steps: IeltsQuestionStep[],
): Html => script(answers, { skill, steps: steps.map(pageStep) } satisfies PageArgs);
