import { type Html, html, nothing } from '@/shared/pages/html';
import { extensionOf, isPicture, isRecording } from '../contract/files';
import type { DataStandard, Id } from '../contract/question';

const sources = (address: string, types: string[]) =>
  types.map(type => html`<source src="${address}" type="audio/${type}">`);

const item = (address: string, position: number, stepId: Id | undefined): Html => {
  const close = html`<i class="icon-close fa fa-times"></i>`;
  return isRecording(address)
    ? html`<span key="${position}" style="width:100%;border:2px dashed #cdcdcd"><audio controls data-stepId="${stepId}">${sources(address, [extensionOf(address), 'mpeg', 'mp4'])}</audio>${close}</span>\n`
    : html`<span key="${position}"><img data-stepId="${stepId}" src="${address}" alt="">${close}</span>\n`;
};

const box = (imageAnswer: DataStandard['imageAnswer'], stepId: Id | undefined): Html =>
  html`<div class="box-image-answer image-answer" data-stepId="${stepId}">
${imageAnswer?.map((address, position) => item(address, position, stepId))}</div>
`;

/** For the pictures of a mock exam's answer. */
export const renderEassayPictures = (
  imageAnswer: DataStandard['imageAnswer'],
  stepId: Id | undefined,
): Html => html`<div class="rect-container eassay-school">
<button type="button" class="button-send-image choose-image"><i class="fa fa-image"></i> Thêm ảnh</button>
<div class="desc">(*)Tối đa 18 ảnh</div>
${box(imageAnswer, stepId)}</div>
`;

/** Buttons and box for the pictures and recordings of a school exam's essay. */
export const renderEassayImageAnswer = (
  imageAnswer: DataStandard['imageAnswer'],
  stepId: Id | undefined,
): Html => html`<div class="rect-container eassay-school">
<button type="button" class="button-send-image choose-image"><i class="fa fa-image"></i> Thêm ảnh</button>
<button type="button" class="button-send-image choose-camera"><i class="fa fa-camera"></i> Máy ảnh</button>
<button type="button" class="button-send-audio choose-audio"><i class="fa fa-microphone icon-audio"></i> <span class="record-timer">Ghi âm</span></button>
<div class="desc">(*)Tối đa 18 file và mỗi file không quá 10MB</div>
${box(imageAnswer, stepId)}</div>
`;

/** What the pupil attached, on a result page. */
export const renderAttached = (imageAnswer: string[] = []): Html => {
  const pictures = imageAnswer.filter(isPicture);
  const recordings = imageAnswer.filter(isRecording);
  const title = (text: string) => html`<div class="title">${text}</div>\n`;
  return html`${
    pictures.length > 0
      ? html`${title('Ảnh của học sinh tải lên')}<div style="display:flex;overflow-x:auto">
${pictures.map(
  (address, position) =>
    html`<img src="${address}" alt="" style="width:100px;flex:none;margin-right:4px;border-radius:5px" data-images="${pictures.join(',')}" data-index="${position}" onclick="onPreview(this.dataset.images, this.dataset.index)">\n`,
)}</div>
`
      : nothing
  }${
    recordings.length > 0 &&
    html`${title('Âm thanh của học sinh tải lên')}${recordings.map(
      address =>
        html`<audio class="he-audio" controls>${sources(address, ['mp3', 'mp4', extensionOf(address)])}</audio>\n`,
    )}`
  }`;
};
