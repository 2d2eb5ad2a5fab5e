/** What lists of questions to read again are made of: graded tests and bookmarks. */
import { page } from '@/shared/pages/document';
import { MOCK_EXAMS } from '@/shared/pages/formulas';
import { classes, type Html, html, include, script } from '@/shared/pages/html';
import { served } from '@/shared/pages/soundHtml';
import { encodeExamEvent } from '../contract/examMessages';
import type { Id } from '../contract/question';
import questionList from '../generated/scripts/questionList';
import { getK12Style, getListStyle, getMainStyle } from '../styles/sheets';

/** Hidden until its formulas are set. */
export const UNSET = 'unset';

/** The colours of a button's text, by what it leads to. */
const LEADS_TO = { concept: '#1caff6', lecture: '#c06d94' };

/** `frame` is the page's word when it is tapped. */
export const leadingButton = (
  to: keyof typeof LEADS_TO,
  icon: string,
  text: string,
  frame: string,
): Html =>
  html`<button type="button" class="leading" style="color:${LEADS_TO[to]}" data-frame="${frame}"><i class="fa fa-${icon}"></i> ${text}</button>`;

export const letterOf = (position: number): string => 'ABCDEFGH'[position] ?? 'TL';

export type Mark = 'correct' | 'wrong' | undefined;

export const optionRow = (position: number, content: string | undefined, mark: Mark): Html =>
  html`<div class="${classes('option-container', mark && `option-container-${mark}`)}">
<div class="${classes('ans-container', mark && `ans-container-${mark}`)}"><span class="ans-text">${letterOf(position)}</span></div>
<div class="option-content opcontent">${served(content)}</div>
</div>
`;

type Head = { place: number; number: Id | undefined; before?: Html; after?: Html; end?: Html };

export const head = ({ place, number = '', before, after, end }: Head): Html =>
  html`<div class="head">${before}<b>Câu ${place}</b>${after}<span class="faint">|</span><span class="number">#${number}</span>
<button type="button" class="report" data-frame="${encodeExamEvent('warningWeb', number)}"><i class="fa fa-warning"></i> Báo lỗi</button>${end}</div>
`;

/** A green title over what it tells of; `tone` makes it red. */
export const section = (title: string, content: Html, tone?: 'red'): Html =>
  html`<div class="${classes('section', tone)}"><b class="section-title">${title}</b>
${content}</div>
`;

export const explanation = (text: string, buttons: (Html | false)[]): Html =>
  section(
    'Giải đáp',
    html`<div class="text">${served(text)}</div>
<div class="buttons">${buttons}</div>
`,
  );

type List = { styles?: Html[]; questions: Html[]; foot?: Html | false; scripts?: Html[] };

export const listPage = ({ styles = [], questions, foot, scripts = [] }: List): string =>
  page({
    icons: 'font47/css/font-awesome.min.css',
    zooms: true,
    styles: [getMainStyle(), ...styles, getK12Style(0), getListStyle()],
    root: html`<div class="app-container question-list">${questions}</div>
${foot}`,
    scripts: [
      include('jquery.min.js'),
      include('MathJax.min.js'),
      ...scripts,
      script(questionList, { delimiters: MOCK_EXAMS }),
    ],
  });
