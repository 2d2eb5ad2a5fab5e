import { framedFilms } from '@/shared/pages/films';
import { type Html, html, nothing, raw } from '@/shared/pages/html';
import { served, soundHtml } from '@/shared/pages/soundHtml';
import { VIDEO_EMBED } from '@/shared/settings';
import { videoAddress } from '@/shared/videoAddress';
import type { DataMix } from '../contract/question';
import { startOfHtml } from './startOfHtml';

export const renderSectionName = (indexSection?: number, sectionName?: string): Html =>
  indexSection === undefined || !sectionName
    ? nothing
    : html`<div class="rect-container section-container">
<b style="display:block;margin-top:1rem;font-size:1.2em">Phần ${indexSection + 1}: ${sectionName}</b>
</div>
`;

const LONGEST = 200;
const LAID_OUT = /<div|<p|<img[^>]*>/;

/** A long passage of plain text is folded; one with a layout of its own isn't. */
const passageText = (contentHtml: string): Html => {
  const isLong = contentHtml.length > LONGEST && !LAID_OUT.test(contentHtml);
  const start = isLong && startOfHtml(soundHtml(contentHtml), LONGEST);
  if (!start) return html`<div class="content">${served(contentHtml)}</div>\n`;

  const link = (kind: string, call: string, text: string) =>
    html`<a class="${kind}" role="button" style="color:rgb(0, 112, 201)" onclick="${call}()">${text}</a>`;
  return html`<div class="content"><div class="content-html-long">${served(contentHtml)}</div>
${link('content-html-long', 'shortContentHtml', 'Rút gọn')}</div>
<div class="content"><span class="content-html-short">${raw(framedFilms(start))}...</span>
${link('content-html-short', 'moreContentHtml', 'Xem thêm')}</div>
`;
};

/** The frame then stays empty. */
const NO_VIDEO = 'null';

const video = (address: string): Html => {
  const frame = html`<iframe src="${address}" title="Video bài học" frameborder="0" allowfullscreen></iframe>`;
  return html`<div class="horizontal-center"><div class="video-container" style="width:100%">
${raw(framedFilms(frame.text))}
</div></div>
`;
};

export const renderDataMix = (dataMix: DataMix = {}): Html => {
  const { contentHtml = '', urlMedia, codeVideo, codeYoutube } = dataMix;
  return html`<div class="rect-container mix-container">
${passageText(contentHtml)}${
  urlMedia &&
  html`<div class="horizontal-center" style="margin-bottom:10px">
<audio controls style="width:100%"><source src="${urlMedia}"></audio>
</div>
`
}${codeVideo && video(VIDEO_EMBED + codeVideo)}${codeYoutube && video(videoAddress(codeYoutube) ?? NO_VIDEO)}</div>
`;
};

export const renderQuestionSpeech = (questionUrlSpeech?: string): Html =>
  questionUrlSpeech
    ? html`<div class="rect-container question-speech">
<span class="play-audio" role="button" audio="${questionUrlSpeech}" style="color:#2fb1e6;font-size:1.2em">Ấn vào để nghe <i class="fa fa-headphones"></i></span>
</div>
`
    : nothing;

export const renderQuestion = (question?: string): Html =>
  html`<div class="rect-container question-scroll">${served(question)}</div>\n`;

export const renderAudioHide = (): Html =>
  html`<audio id="audio" controls hidden><source id="audioSource" src="">Your browser does not support the audio format.</audio>\n`;
