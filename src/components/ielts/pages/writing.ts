import { essayHtml } from '@/shared/pages/essay';
import { html, style } from '@/shared/pages/html';
import { served } from '@/shared/pages/soundHtml';
import type { IeltsWrittenQuestion } from '@/store/ielts-practice/types';
import { ieltsDocument, sheet, stepHeader } from './document';
import writing from './generated/styles/writing';

const styles = () => [sheet('bootstrap.min.css'), sheet('numbrook.css'), style(writing)];

/** A writing task or what to speak about. Such a page holds one question. */
export const htmlRenderContent = ({
  question,
  numberQuestion,
}: Partial<IeltsWrittenQuestion>): string =>
  ieltsDocument({
    styles: styles(),
    body: html`${numberQuestion ? stepHeader(numberQuestion, '1') : undefined}<div class="paragraph">${served(question)}</div><div class="blur-bottom"></div>`,
  });

/** What the pupil wrote, with an example to compare. */
export const htmlRenderContentResult = (essay: string | undefined, example?: string): string =>
  ieltsDocument({
    styles: styles(),
    body: html`<div class="container"><h2>Your Writing</h2>${
      essay?.trim()
        ? html`<div>${essayHtml(essay)}</div>`
        : html`<p class="unwritten">You haven't completed the task</p>`
    }<h2>Example Writing Answer</h2><div class="paragraph">${served(example)}</div></div>`,
  });
