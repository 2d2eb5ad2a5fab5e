import { TypeApp } from '@/shared/constants/playerEnums';
import { page } from '@/shared/pages/document';
import { configsMathJaxJs } from '@/shared/pages/formulas';
import { html, style } from '@/shared/pages/html';
import { type DataStandard, type PageMode, WebViewType } from './contract/question';
import { kindAttributes, kindClasses, listAttribute } from './document';
import { renderEassay } from './fragments/essay';
import { renderButtonExplain, renderExplain, renderStatistatic } from './fragments/explanation';
import { renderHeader } from './fragments/header';
import { renderOptions } from './fragments/options';
import {
  renderAudioHide,
  renderDataMix,
  renderQuestion,
  renderQuestionSpeech,
} from './fragments/passage';
import { isK12 } from './kinds';
import { disabledInputEvent, getCommonPostMessageJs, getLibraryJs } from './scripts/bridge';
import { getScriptResultJs } from './scripts/commands';
import { getScriptEventJs } from './scripts/dispatch';
import { getButtonEvent, getJsReplaceDataSrc, onReadyEvent } from './scripts/ready';
import { getKidsStyle } from './styles/kids';
import {
  getK12CorvaneStyle,
  getK12Style,
  getMainResultStyle,
  getMainStyle,
  getOverideStyle,
} from './styles/sheets';
import { withoutNulls } from './withoutNulls';

/** A homework's result has a button over its corner: the last lines must scroll clear of it. */
const BELOW_BUTTON = style('#container-fluid{padding-bottom:72px}');

/** The read-only page of an answered question, with its marks and explanation. */
export const renderTestResult = (
  record: DataStandard,
  typeApp: TypeApp,
  { isPractice, webViewType }: PageMode = {},
): string => {
  const question = withoutNulls(record);
  const { typeAnswer, template } = question;
  const k12Style = typeApp === TypeApp.Corvane ? getK12CorvaneStyle : getK12Style;
  const isSchoolKind = typeAnswer === undefined || isK12(typeAnswer);

  const root = html`<div id="container-fluid" class="app-container container-fluid question-kids-container ${kindClasses(question)}" ${kindAttributes(question)} user-option-text='${listAttribute(question.userOptionText)}' answer-free-text='${listAttribute(question.answerFreeText)}' result="true">
${renderHeader(question, isPractice, webViewType, true)}${renderQuestionSpeech(question.questionUrlSpeech)}<div class="content question-kids-container">
<div class="question-container">
${renderDataMix(question.dataMix)}${renderQuestion(question.question || question.content)}${renderOptions(question, webViewType, true)}${renderEassay(question, webViewType, true)}</div>
${renderExplain(typeApp, question, isPractice, webViewType)}${renderStatistatic(typeApp, typeAnswer)}${!isSchoolKind && html`<div id="content-lock"></div>\n`}</div>
${renderButtonExplain(typeApp, typeAnswer)}${renderAudioHide()}</div>`;

  return page({
    styles: [
      getMainStyle(),
      getMainResultStyle(),
      k12Style(typeAnswer),
      getKidsStyle(template, typeAnswer),
      style('#explain{display:block}'),
      ...(webViewType === WebViewType.Assigment ? [BELOW_BUTTON] : []),
      getOverideStyle(),
    ],
    root,
    scripts: [
      getCommonPostMessageJs(),
      getLibraryJs(),
      configsMathJaxJs(),
      getButtonEvent(),
      getScriptEventJs(question, true),
      getJsReplaceDataSrc(),
      onReadyEvent(true),
      getScriptResultJs(),
      disabledInputEvent(),
    ],
  });
};
