import { type Html, html } from '@/shared/pages/html';
import type { DataStandard } from '../contract/question';
import { imageMicro, imageReplay } from '../scripts/speakingPictures';

/** Both buttons have the same id, as have both captions: the page script drives the first ones. */
export const renderMicroSpeaking = ({ stepId }: DataStandard): Html =>
  html`<div class="question-answer-container-init" id="recording-container">
<div id="btn-micro" class="btn-wrapper" role="button" stepId="${stepId}"><img id="icon-btn-micro" src="${imageMicro}" alt="Thu âm"></div>
<div id="title-btn-wrapper" class="title-btn-wrapper">Nhấn để thu âm câu trả lời</div>
</div>
<div class="question-answer-container-init-done" style="display:none">
<div id="btn-micro" class="btn-wrapper"><div class="recording-audio" id="btn-recording-audio-done" role="button"><img id="img-btn-recording-audio-done" src="${imageReplay}" alt="Nghe lại"></div></div>
<div class="part-footer" id="btn-retry-done">
<div id="title-btn-wrapper" class="title-btn-wrapper">Nhấn để nghe lại câu trả lời</div>
<a class="btn btn-retry" role="button"><i class="fa fa-redo"></i> Làm lại</a>
</div>
</div>
<div id="textSpeakingAnswer" class="textSpeakingAnswer" style="display:none"></div>
`;
