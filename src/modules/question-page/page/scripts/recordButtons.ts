import { onCommand } from '@/shared/pages/page/lib/commands';
import { page } from '../lib/page';

const stepId = $('#container-fluid').attr('step-id') ?? '';
const micro = $('<div id="button-micro" class="micro">');
const ear = $('<div id="button-ear" class="ear">');

page.onclickMicro = () => page.postMessage('RECORD-SPEAKING', stepId);
page.onclickEar = () => page.postMessage('LISTEN-SPEAKING', stepId);

micro.on('click', () => page.onclickMicro?.());
ear.on('click', () => page.onclickEar?.());
$('<div class="recording">').append(micro, ear).appendTo($('.template-default').first());

// The look follows the app's recorder, not the tap: it may refuse to start.
onCommand(key => {
  if (key === 'START-RECORD') micro.attr('class', 'micro running');
  if (key === 'STOP-RECORD' || key === 'ERROR-RECORD') micro.attr('class', 'micro');
  if (key === 'AUDIO_PLAYING') ear.attr('class', 'ear ear-listening');
  if (key === 'STOP-LISTEN-RECORD') ear.attr('class', 'ear');
});
