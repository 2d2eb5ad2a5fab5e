import { type Html, html } from '@/shared/pages/html';
import { served } from '@/shared/pages/soundHtml';
import type { BookmarkQuestion } from '@/store/bookmark/types';
import { asList } from '@/store/request/slice';
import { encodeExamEvent } from '../contract/examMessages';
import { explanation, head, leadingButton, listPage, optionRow, UNSET } from './list';

/** The service's own. */
export const BOOKMARKS_A_PAGE = 10;

const bookmark = html`<i class="fa fa-bookmark"></i> `;

const block = (question: BookmarkQuestion, place: number): Html => {
  const { questionNumber, options, explain, flashcardId, flashcardVideo } = question;
  return html`<div class="question-block template-default">
${head({ place, number: questionNumber, before: bookmark, end: html`<span class="faint">|</span>${bookmark}` })}<div class="${UNSET} question-kids-container">
<div class="text question-text">${served(question.question)}</div>
${asList(options).map(({ name, isAnswer }, position) => optionRow(position, name, isAnswer ? 'correct' : undefined))}${explanation(
  explain,
  [
    Boolean(flashcardId) &&
      leadingButton('concept', 'refresh', 'Xem lại khái niệm', encodeExamEvent('rv', flashcardId)),
    Boolean(flashcardVideo) &&
      leadingButton('lecture', 'play', 'Xem bài giảng', encodeExamEvent('vd', flashcardVideo)),
  ],
)}</div>
</div>
`;
};

/** The questions of one page, counted from 0: to be added to a list that is open. */
export const renderBookmarks = (questions: BookmarkQuestion[], page: number): string =>
  html`${questions.map((question, index) => block(question, page * BOOKMARKS_A_PAGE + index + 1))}`
    .text;

/** The first page of a pupil's marked questions, as a document. `perpage` pages there are in all. */
export const renderListBookmark = (questions: BookmarkQuestion[], perpage: number): string =>
  listPage({
    questions: questions.map((question, index) => block(question, index + 1)),
    foot:
      perpage > 1 &&
      html`<button type="button" id="loadMore" data-frame="${encodeExamEvent('myLoadmoreWeb')}"><i class="fa fa-arrow-down"></i> Xem thêm</button>`,
  });
