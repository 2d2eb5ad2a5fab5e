import { page } from '@/shared/pages/document';
import { configsMathJaxJs, QUESTIONS } from '@/shared/pages/formulas';
import { classes, type Html, html, include, nothing, script, style } from '@/shared/pages/html';
import { served } from '@/shared/pages/soundHtml';
import type {
  LectureQuizAnswer,
  LectureResultQuestion,
  LectureTestDetail,
  LectureTestQuestion,
  LectureTestResult,
} from '@/store/digital-classroom/types';
import { asList } from '@/store/request/slice';
import quizScript from './generated/scripts/quiz';
import quizSheet from './generated/styles/quiz';
import resultSheet from './generated/styles/result';

/** As many entries as a tablet shows. */
const FIRST = '#container-fluid > :nth-child(-n + 4)';

const quizDocument = (styles: Html[], content: Html[], scripts: Html[] = []) =>
  page({
    icons: 'font47/css/font-awesome.min.css',
    styles,
    root: html`<div id="container-fluid">${content}</div>`,
    scripts: [
      include('MathJax.min.js'),
      // A dollar of money is written "\$".
      configsMathJaxJs({ ...QUESTIONS, processEscapes: true }, FIRST),
      ...scripts,
    ],
  });

/** A passage in its box, with what it is there for. */
const passage = (text: string | undefined, questions: Html[]) =>
  html`<div class="passage"><div class="content">${served(text)}</div>${questions}</div>`;

const badge = (letter: string | undefined, look?: string | false) =>
  letter ? html`<span class="${classes('answer', look)}">${letter}</span> ` : nothing;

const DONE = 2;

/** The page to answer. `answers` are those that an earlier copy of it reported. */
export const LectureQuizTemplate = (
  { status, dataQuestion }: Partial<LectureTestDetail>,
  answers: readonly LectureQuizAnswer[] = [],
): string => {
  const question = ({ stepId, content, options }: LectureTestQuestion) => {
    const chosen = answers.find(answer => answer.stepId === String(stepId))?.dataOptionId[0];
    return html`<div class="entry"><div class="content">${served(content)}</div><div class="question" role="radiogroup">${asList(
      options,
    ).map(({ index, content: text }) => {
      const isChosen = chosen === String(index);
      return html`<div class="container" role="radio" aria-checked="${String(isChosen)}" data-question="${index}" data-stepid="${stepId}">${badge(
        'ABCD'[index],
        isChosen && 'selected',
      )}<div class="option">${served(text)}</div></div>`;
    })}</div></div>`;
  };
  return quizDocument(
    [style(quizSheet)],
    [
      ...asList(dataQuestion).map(({ dataStandard, dataMaterial }) =>
        // Plain questions may come with an empty passage.
        dataMaterial && (asList(dataMaterial.data).length > 0 || !dataStandard)
          ? passage(dataMaterial.contentHtml, asList(dataMaterial.data).map(question))
          : (asList([dataStandard]).map(question)[0] ?? nothing),
      ),
      status === DONE
        ? nothing
        : html`<div class="button"><button type="button" class="childButton">Nộp bài</button></div>`,
    ],
    [script(quizScript)],
  );
};

const marked = ({ stepIndex, rightAnswer, question, options }: LectureResultQuestion) => {
  const verdict =
    rightAnswer === 1
      ? html`<span class="headerAnswer isRight">Trả lời đúng</span>`
      : html`<span class="headerAnswer isWrong">Trả lời sai</span>`;
  return html`<div class="entry"><div class="header"><span>Câu ${stepIndex + 1}</span>${verdict}</div><div class="content">${served(
    question,
  )}</div><div class="question">${asList(options).map(
    ({ index, content, isAnswer, userSelected }, position) =>
      html`<div class="container" data-question="${index}">${badge(
        'ABCDEF'[position],
        isAnswer ? 'correct' : userSelected && 'wrongs',
      )}<div class="option">${served(content)}</div></div>`,
  )}</div></div>`;
};

/** The same quiz marked. */
export const LectureQuizResultTemplate = ({ listQuestion }: Partial<LectureTestResult>): string =>
  quizDocument(
    [style(quizSheet), style(resultSheet)],
    asList(listQuestion).map(({ dataQuestionMaterial, dataQuestionStandard }) =>
      dataQuestionMaterial?.materialId
        ? passage(dataQuestionMaterial.contentHtml, asList(dataQuestionMaterial.data).map(marked))
        : (asList([dataQuestionStandard]).map(marked)[0] ?? nothing),
    ),
  );
