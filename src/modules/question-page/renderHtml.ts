import { TypeApp } from '@/shared/constants/playerEnums';
import { page } from '@/shared/pages/document';
import { configsMathJaxJs, MOCK_EXAMS } from '@/shared/pages/formulas';
import { html, nothing } from '@/shared/pages/html';
import { type DataStandard, type PageMode, WebViewType } from './contract/question';
import { kindAttributes, kindClasses, listAttribute } from './document';
import { renderEassay } from './fragments/essay';
import { renderButtonExplain, renderExplain, renderStatistatic } from './fragments/explanation';
import { renderHeader } from './fragments/header';
import { OLDER_ICONS, renderMaterial, renderViewOnlyNotice } from './fragments/mockExam';
import { renderOptions } from './fragments/options';
import {
  renderAudioHide,
  renderDataMix,
  renderQuestion,
  renderQuestionSpeech,
  renderSectionName,
} from './fragments/passage';
import { isViewOnly } from './kinds';
import { disabledInputEvent, getCommonPostMessageJs, getLibraryJs } from './scripts/bridge';
import { getScriptResultJs } from './scripts/commands';
import { getScriptEventJs } from './scripts/dispatch';
import { getMockExamJs } from './scripts/mockExam';
import { getButtonEvent, getJsReplaceDataSrc, onReadyEvent } from './scripts/ready';
import { getSpeakingScript } from './scripts/speaking';
import { getKidsStyle } from './styles/kids';
import {
  getK12CorvaneStyle,
  getK12Style,
  getMainStyle,
  getMockExamStyle,
  getOverideStyle,
} from './styles/sheets';
import { withoutNulls } from './withoutNulls';

/** The server's own sheets go by the second. */
const MOCK_EXAM_CLASSES = ' mock-exam template-default';

const renderAboveHeader = ({ dataMix }: DataStandard, typeMarking: PageMode['typeMarking']) =>
  html`${OLDER_ICONS}${renderViewOnlyNotice(typeMarking)}${renderMaterial(dataMix?.contentHtml)}`;

/** The whole document of a question that a pupil answers. */
export const renderHtml = (record: DataStandard, typeApp: TypeApp, mode: PageMode): string => {
  const question = withoutNulls(record);
  const { typeAnswer, template } = question;
  const { isPractice, webViewType, typeMarking, colorAnswer } = mode;
  const isMockExam = webViewType === WebViewType.MockExam;
  const k12Style = typeApp === TypeApp.Corvane ? getK12CorvaneStyle : getK12Style;

  const root = html`<div id="container-fluid" class="app-container container-fluid question-kids-container ${String(typeApp).toLowerCase()} ${kindClasses(question)}${isMockExam && MOCK_EXAM_CLASSES}" ${kindAttributes(question)} app-name="${String(typeApp)}" user-option-text='${listAttribute(question.userOptionText)}'>
${isMockExam && renderAboveHeader(question, typeMarking)}${renderSectionName(question.indexSection, question.sectionName)}${renderHeader(question, isPractice, webViewType)}<div class="content question-kids-container">
<div class="question-container">
${!isMockExam && renderDataMix(question.dataMix)}${renderQuestionSpeech(question.questionUrlSpeech)}${renderQuestion(question.question || question.content)}${renderOptions(question, webViewType)}${renderEassay(question, webViewType)}</div>
${renderExplain(typeApp, question, isPractice)}${renderStatistatic(typeApp, typeAnswer)}<div id="content-lock"></div>
</div>
${renderButtonExplain(typeApp, typeAnswer)}${renderAudioHide()}</div>`;

  return page({
    styles: [
      getMainStyle(),
      k12Style(typeAnswer),
      getKidsStyle(template, typeAnswer),
      getOverideStyle(),
      isMockExam ? getMockExamStyle(colorAnswer) : nothing,
    ],
    root,
    // The order counts: functions before their callers, the read-only script after the ready one.
    scripts: [
      getCommonPostMessageJs(),
      getLibraryJs(),
      configsMathJaxJs(isMockExam ? MOCK_EXAMS : undefined),
      isMockExam ? getMockExamJs(question) : nothing,
      getButtonEvent(),
      getScriptEventJs(question, false),
      getJsReplaceDataSrc(),
      onReadyEvent(false),
      getScriptResultJs(),
      isViewOnly(typeMarking) ? disabledInputEvent(true) : nothing,
      getSpeakingScript({
        typeAnswer,
        statusStep: question.porblemStatus,
        dataResultSpeaking: question,
      }),
    ],
  });
};
