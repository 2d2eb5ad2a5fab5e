import { page } from '@/shared/pages/document';
import icons from '@/shared/pages/generated/scripts/icons';
import latePictures from '@/shared/pages/generated/scripts/latePictures';
import { type Html, html, include, nothing, script } from '@/shared/pages/html';
import { served } from '@/shared/pages/soundHtml';
import type { IeltsQuestionStep } from '@/store/ielts-practice/types';

export const sheet = (file: string): Html => html`<link rel="stylesheet" href="${file}">\n`;

/** The frame of every IELTS page. Its content is English. */
export const ieltsDocument = (parts: { styles: Html[]; body: Html; scripts?: Html[] }): string =>
  page({
    lang: 'en',
    icons: 'font47/css/font-awesome.min.css',
    styles: parts.styles,
    root: parts.body,
    scripts: [
      include('jquery.min.js'),
      script(latePictures),
      ...(parts.scripts ?? []),
      script(icons),
    ],
  });

export const column = (content: Html | Html[]): Html =>
  html`<div class="container"><div class="row"><div class="col-md-12">${content}</div></div></div>`;

export const stepHeader = (number: number | undefined, questions: string): Html =>
  html`<div class="step-header"><p class="step-number">#${number}</p><p class="step-questions">Question ${questions}</p></div>`;

const questionsOf = ({ indexStart, indexEnd }: IeltsQuestionStep) =>
  indexStart === indexEnd ? `${indexStart + 1}` : `${indexStart + 1}-${indexEnd + 1}`;

/** All steps under each other. Page scripts find each by its wrapper's position. */
export const stepList = <Step extends IeltsQuestionStep>(
  steps: Step[],
  after: (step: Step) => Html = () => nothing,
): Html =>
  column(
    steps.map(
      (step, position) =>
        html`<div class="question-wrap-${position}" typeView="${step.typeView}" stepId="${step.stepId}" indexStart="${step.indexStart}" indexEnd="${step.indexEnd}">${stepHeader(step.numberQuestion, questionsOf(step))}${served(step.question)}</div>${after(step)}`,
    ),
  );
