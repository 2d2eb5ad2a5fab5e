import { whenReady } from '@/shared/pages/page/lib/signals';
import { blockGestures } from '../lib/gestures';
import { page } from '../lib/page';

declare const args: { isInert: boolean };

whenReady(() => {
  $('input[type=radio], input[type=checkbox], select').prop('disabled', true);
  $('input:not([type]), input[type=text], input[type=number], textarea').prop('readonly', true);
  $('.keyoption, .section-drag').prop('disabled', true);
  if (args.isInert) page.lockAnswer = () => {};
});

const ANSWERS = [
  'SendAnswer',
  'sendImage',
  'ChooseImage',
  'ChooseCamera',
  'StartAudio',
  'StopAudio',
  'RemoveImageAnswer',
];

if (args.isInert) {
  const post = page.postMessage;
  page.postMessage = (key, value) => {
    if (!ANSWERS.includes(key)) post(key, value);
  };
  blockGestures(() => true);
}
