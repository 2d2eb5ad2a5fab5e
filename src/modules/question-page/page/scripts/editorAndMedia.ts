/*
 * Serves questions answered with an essay, a link, pictures or a recording. Essay and link go out
 * together as one answer, whichever of them changed. The media buttons only post a request, along
 * with the step and the text written so far.
 */
import { whenReady } from '@/shared/pages/page/lib/signals';
import { removeAttachment, textOf } from '../lib/attachments';
import { createEditor, openEditor } from '../lib/editor';
import { page } from '../lib/page';

const MOST_PICTURES = 18;

const startEditor = (host: HTMLElement) => {
  const saved = page.getAttributeData($('.container-fluid').first()).userOptionText[0] ?? '';
  const link = $('.input-link');
  const send = () => {
    // Until the editor is open the saved text is sent, so that a new link doesn't wipe the essay.
    // An emptied editor gives '', which `??` keeps as the answer.
    const written = openEditor()?.getData() ?? saved;
    const linkAnswer = textOf('.input-link') ?? undefined;
    page.postMessage('SendAnswer', { dataOptionText: [written], linkAnswer });
  };
  // At once: the editor takes a while to load, and a link may be pasted before.
  link.on('change', send);
  createEditor(host, saved, send).catch(console.error);
};

const requestMedia = (key: 'ChooseImage' | 'ChooseCamera' | 'StartAudio' | 'StopAudio') => {
  // A recording that runs can always be stopped: pictures may have come in the meantime.
  if (key !== 'StopAudio' && $('.image-answer img').length >= MOST_PICTURES) {
    alert('Số lượng ảnh không được vượt quá 18 file');
    return;
  }
  page.postMessage(key, {
    stepId: $('#container-fluid').attr('step-id') ?? '',
    dataOptionText: [textOf('.text-area')],
  });
};

whenReady(() => {
  const host = document.getElementById('editor');
  if (host) startEditor(host);

  $('.choose-image').on('click', () => requestMedia('ChooseImage'));
  $('.choose-camera').on('click', () => requestMedia('ChooseCamera'));
  $('.choose-audio').on('click', function () {
    // The button's `starting` attribute tells whether a recording runs; it is only read here.
    requestMedia($(this).attr('starting') === 'true' ? 'StopAudio' : 'StartAudio');
  });
  $('.image-answer .icon-close').on('click', function () {
    removeAttachment(this);
  });
});
