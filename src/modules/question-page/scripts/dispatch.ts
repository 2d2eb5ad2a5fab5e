import { TypeAnswer } from '@/shared/constants/playerEnums';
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
    case undefined:
    case 0:
      return getHtmlInputScript0();
    case 1:
      return getSortDagularScript1();
    case 2:
      return getConnectJsPlumb2(isResult);
    case 3:
      return getPaintingColorScript3();
    case 4:
      return getDragDropScript4(isResult);
    case 5:
      return getRightWrongRadioScript5();
    case 7:
      return getFindWordsScript7();
    case 8:
      return getDragDropScript8(isResult);
    case 9:
      return getSortDagularScript9(question.template);
    case 10:
      return getConnectJsPlumb10(isResult);
    case 24:
      return getKidsScript24(question.template, isResult);
    default:
      return nothing;
  }
};

export const getKidsJs = (question: DataStandard, isResult: boolean): Html =>
  html`${getScriptAudioCommon(question.questionUrlSpeech)}${viewTypeScript(question, isResult)}`;

export const getRegularJs = (typeAnswer: number | undefined, isResult: boolean): Html => {
  if (isResult) return nothing;
  switch (typeAnswer) {
    case TypeAnswer.AnOption:
      return getAnOptionEvent();
    case TypeAnswer.ManyOption:
      return getManyOptionEvent();
    case TypeAnswer.TextOption:
    case TypeAnswer.NoAnswer:
    case TypeAnswer.ManyText:
      return html`${textAreaOption()}${getScriptMediaAndEditor()}`;
    default:
      return nothing;
  }
};

export const getScriptEventJs = (question: DataStandard, isResult: boolean): Html =>
  html`${getKidsJs(question, isResult)}${getRegularJs(question.typeAnswer, isResult)}${getScriptShowImagePreview()}`;
