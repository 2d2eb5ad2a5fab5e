import type { DataMix } from '../contract/question';
import { type Html, html, nothing, raw } from '../html';

export const renderSectionName = (_indexSection?: number, _sectionName?: string): Html => nothing;

export const renderDataMix = (_dataMix?: DataMix): Html => nothing;

export const renderQuestionSpeech = (_questionUrlSpeech?: string): Html => nothing;

export const renderQuestion = (question?: string): Html =>
  html`<div class="rect-container question-scroll">${raw(question)}</div>\n`;

export const renderAudioHide = (): Html =>
  html`<audio id="audio" controls hidden><source id="audioSource" src="">Your browser does not support the audio format.</audio>\n`;
