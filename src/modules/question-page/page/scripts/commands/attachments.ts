/*
 * Shows what the pupil adds to an answer from outside the page. A picture sent as base64 goes to
 * the end of the editor's text; a file sent by its address goes into the answer box of its step,
 * with a cross that takes it out again.
 */
import { isRecording } from '../../../contract/files';
import type { QuestionPageCommands } from '../../../contract/messages';
import { attachmentAddresses, removeAttachment } from '../../lib/attachments';
import { openEditor } from '../../lib/editor';

export const appendToEditor = ({ image }: QuestionPageCommands['showImage']): void => {
  // The text is pasted into an HTML attribute below, so a quote or a bracket must not get through.
  // An empty image fails here too.
  if (!/^[\w+/=\s]+$/.test(image) || !document.getElementById('editor')) return;
  const editor = openEditor();
  if (!editor) {
    // A page that the phone ended behind the camera is still loading it.
    setTimeout(appendToEditor, 200, { image });
    return;
  }
  editor.setData(`${editor.getData()}<img src="data:image/jpeg;base64,${image}">`);
};

export const addAttachment = ({
  stepId,
  urlFile,
}: QuestionPageCommands['ShowImageAnswer']): void => {
  // Compared as text: a step id of 3 finds the attribute "3".
  const box = $('.image-answer').filter(
    (_, candidate) => candidate.getAttribute('data-stepId') === String(stepId),
  );
  // A page that the phone ended meanwhile comes back with it.
  if (box.length === 0 || attachmentAddresses().includes(urlFile)) return;
  try {
    const media = isRecording(urlFile)
      ? $('<audio controls>').append($('<source type="audio/mpeg">').attr('src', urlFile))
      : $('<img alt="">').attr('src', urlFile);
    const close = $('<i class="icon-close fa fa-times">').on('click', function () {
      removeAttachment(this);
    });
    $('<span>')
      .css({ width: '100%', border: '2px dashed #cdcdcd' })
      .append(media, close)
      .appendTo(box.first());
  } catch (error) {
    console.error(error);
  }
};
