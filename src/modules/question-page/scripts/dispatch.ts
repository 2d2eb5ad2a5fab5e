/*
 * Chooses the scripts of a question page from the question's view type, its answer type and
 * whether it shows a result. `getScriptEventJs` joins the parts in a fixed order: audio, view
 * script, answer script, image preview. The two choices are independent, so a connect question
 * with written answers gets both the connect script and the text box scripts.
 */
import { TypeAnswer, TypeView } from '@/shared/constants/playerEnums';
import { type Html, html, nothing } from '@/shared/pages/html';
import type { DataStandard } from '../contract/question';
import {
  getAnOptionEvent,
  getManyOptionEvent,
  getScriptMediaAndEditor,
  getScriptShowImagePreview,
  textAreaOption,
} from './answerKinds';
import {
  getConnectJsPlumb2,
  getConnectJsPlumb10,
  getDragDropScript4,
  getDragDropScript8,
} from './connectAndDrag';
import { getScriptAudioCommon } from './ready';
import { getKidsScript24 } from './template24';
import {
  getFindWordsScript7,
  getHtmlInputScript0,
  getPaintingColorScript3,
  getRightWrongRadioScript5,
  getSortDagularScript1,
  getSortDagularScript9,
} from './viewTypes';

const viewTypeScript = (question: DataStandard, isResult: boolean): Html => {
  switch (question.typeView) {
    // A question without a view type is treated like `Inputs`, so plain choice questions get that
    // script too.
    case undefined:
    case TypeView.Inputs:
      return getHtmlInputScript0();
    case TypeView.SortList:
      return getSortDagularScript1();
    case TypeView.ConnectColumns:
      return getConnectJsPlumb2(isResult);
    case TypeView.Painting:
      return getPaintingColorScript3();
    case TypeView.DragPictures:
      return getDragDropScript4(isResult);
    case TypeView.RightWrong:
      return getRightWrongRadioScript5();
    case TypeView.FindWords:
      return getFindWordsScript7();
    case TypeView.DragItems:
      return getDragDropScript8(isResult);
    case TypeView.SortZone:
      return getSortDagularScript9(question.template);
    case TypeView.ConnectCards:
      return getConnectJsPlumb10(isResult);
    case TypeView.ByTemplate:
      return getKidsScript24(question.template, isResult);
    // Adds no script here; the mock exam page brings the one for dots.
    case TypeView.Dots:
      return nothing;
    default:
      // Compile-time check: a new `TypeView` member without a case stops the build. At run time an
      // unknown number still gives `nothing`.
      question.typeView satisfies never;
      return nothing;
  }
};

/**
 * The audio script comes first and is there even without a speech address.
 */
export const getKidsJs = (question: DataStandard, isResult: boolean): Html =>
  html`${getScriptAudioCommon(question.questionUrlSpeech)}${viewTypeScript(question, isResult)}`;

export const getRegularJs = (typeAnswer: number | undefined, isResult: boolean): Html => {
  // A result page takes no answers. The view script is still added by `getKidsJs`, which passes
  // `isResult` on.
  if (isResult) return nothing;
  switch (typeAnswer) {
    case TypeAnswer.AnOption:
      return getAnOptionEvent();
    case TypeAnswer.ManyOption:
      return getManyOptionEvent();
    case TypeAnswer.TextOption:
    case TypeAnswer.NoAnswer:
    case TypeAnswer.ManyText:
      // These three types share both scripts, text box first; the test checks this order.
      return html`${textAreaOption()}${getScriptMediaAndEditor()}`;
    default:
      return nothing;
  }
};

export const getScriptEventJs = (question: DataStandard, isResult: boolean): Html =>
  html`${getKidsJs(question, isResult)}${getRegularJs(question.typeAnswer, isResult)}${getScriptShowImagePreview()}`;
