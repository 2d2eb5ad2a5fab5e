import { AssignmentContentType } from '@/shared/constants/enums';
import { TypeAnswer } from '@/shared/constants/playerEnums';
import { classes, type Html, html, nothing } from '@/shared/pages/html';
import { served } from '@/shared/pages/soundHtml';
import { type DataStandard, type Id, type OptionRecord, WebViewType } from '../contract/question';
import { isSubjectMathJax } from '../kinds';
import {
  answered,
  chosenState,
  type OptionState,
  renderHighlight,
  resultState,
  stateClasses,
  unmarked,
} from './optionStates';
import { renderMicroSpeaking } from './speaking';
import { renderChoices, renderMark } from './trueFalse';

type Row = { option: OptionRecord; id: Id; position: number };
type Texts = DataStandard['answerFreeText'];

const letterOf = (position: number): string => 'ABCDEFGH'[position] ?? 'TL';
const contentOf = ({ name, content }: OptionRecord): Html =>
  html`<div class="option-content opcontent">${served(name || content)}</div>\n`;

/** An option without any id is known by its position. */
const rowsOf = ({ options = [] }: DataStandard): Row[] =>
  options.map((option, position) => ({
    option,
    position,
    id: option.idOption ?? option.id ?? position,
  }));

/** The answer sheet of such homework knows options by their place alone. */
const numberedRowsOf = (question: DataStandard): Row[] =>
  question.assigmentContenType === AssignmentContentType.docx2025
    ? rowsOf(question).map(row => ({ ...row, id: row.position }))
    : rowsOf(question);

const list = (rows: Html[]): Html =>
  html`<div class="rect-options options" style="margin-top:10px">\n${rows}</div>\n`;

const rowClasses = (state: OptionState, more?: string | false): string =>
  classes('option-container option', state.name && `option-container-${state.name}`, more);

const choiceRow = ({ option, id, position }: Row, state: OptionState, more?: string | false) =>
  html`<div class="${rowClasses(state, more)}" value="${id}">
${renderHighlight(state)}<div class="${stateClasses('ans-container', state)}"><span class="${stateClasses('ans-text', state)}">${letterOf(position)}</span></div>
${contentOf(option)}</div>
`;

const trueFalseRow = ({ option, id, position }: Row, saved: Texts, mark: Html): Html => {
  const state = option.userSelected ? answered : unmarked;
  return html`<div class="${rowClasses(state)}" value="${id}">
<span class="ans-text2">${letterOf(position).toLowerCase()})&nbsp;</span>
${renderChoices(id, saved?.[position])}${mark}${renderHighlight(state)}${contentOf(option)}</div>
`;
};

export const renderOptions = (
  question: DataStandard,
  webViewType?: WebViewType,
  isResult = false,
): Html => {
  if (webViewType === WebViewType.School) return renderOptionsExamSchool(question, isResult);
  if (webViewType === WebViewType.MockExam) return renderOptionsMockExam(question);
  const render = question.questionNumber ? renderOptionsPractice : renderOptionsTest;
  return render(question, question.answerFreeText, isResult);
};

/** Shows no saved choice, on result pages neither. */
export const renderOptionsPractice = (question: DataStandard): Html => {
  const state = { text: 'Câu trả lời của bạn' };
  const isFormula = isSubjectMathJax(question.subjectId) && 'option-mathjax';
  switch (question.typeAnswer) {
    case TypeAnswer.AnOption:
      return list(numberedRowsOf(question).map(row => choiceRow(row, state, isFormula)));
    case TypeAnswer.ManyOption:
      return list(numberedRowsOf(question).map(row => trueFalseRow(row, [], nothing)));
    case TypeAnswer.AIEnglish:
      return renderMicroSpeaking(question);
    default:
      return nothing;
  }
};

export const renderOptionsTest = (
  question: DataStandard,
  answerFreeText?: Texts,
  isResult = false,
): Html => {
  const { typeAnswer, answerOptionId, userOptionId, userOptionText } = question;
  const rows = numberedRowsOf(question);
  switch (typeAnswer) {
    case TypeAnswer.AnOption:
      return list(
        rows.map(row => {
          const isRight = String(row.id) === String(answerOptionId);
          return choiceRow(row, resultState(isRight, question, row.option, row.id, userOptionId));
        }),
      );
    case TypeAnswer.ManyOption:
      return list(
        rows.map(row => {
          const mark = isResult && renderMark(row.position, userOptionText, answerFreeText);
          return trueFalseRow(row, userOptionText, mark || nothing);
        }),
      );
    default:
      return nothing;
  }
};

/** Every row has its tag: the sheet shows that of the chosen one, which changes with each tap. */
const renderOptionsMockExam = (question: DataStandard): Html => {
  if (question.typeAnswer !== TypeAnswer.AnOption) return renderOptionsTest(question);
  const stateOf = ({ id }: Row) => ({
    ...chosenState(id, question.userOptionId),
    text: 'Đáp án của bạn',
  });
  return list(rowsOf(question).map(row => choiceRow(row, stateOf(row))));
};

export const renderOptionsExamSchool = (question: DataStandard, isResult = false): Html => {
  const { typeAnswer, answerOptionId, answerFreeText, userOptionId, userOptionText } = question;
  const stateOf = ({ option, id }: Row, isRight: boolean) =>
    isResult ? resultState(isRight, question, option, id) : chosenState(id, userOptionId);
  switch (typeAnswer) {
    case TypeAnswer.AnOption:
      return list(
        rowsOf(question).map(row =>
          choiceRow(row, stateOf(row, String(row.id) === String(answerOptionId))),
        ),
      );
    case TypeAnswer.ManyOption:
      return list(
        rowsOf(question).map(row => {
          const state = stateOf(row, false);
          return html`<div class="${rowClasses(state)}" value="${row.id}">
${renderHighlight(state)}<span class="${stateClasses('ans-text', state)}" style="margin-right:6px">${letterOf(row.position)})</span>
${contentOf(row.option)}${renderChoices(row.id, userOptionText?.[row.position])}${isResult && renderMark(row.position, userOptionText, answerFreeText)}</div>
`;
        }),
      );
    default:
      return nothing;
  }
};
