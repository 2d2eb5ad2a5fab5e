import { page } from '../lib/page';

declare const args: { isInert: boolean };

$(() => {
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
const STILL_WORKS =
  'audio, video, #olaudio, [class*="play-audio"], [onclick*="playAudio"], .mix-container';
const GESTURES = ['pointerdown', 'mousedown', 'touchstart', 'click', 'keydown', 'input', 'change'];

if (args.isInert) {
  const post = page.postMessage;
  page.postMessage = (key, value) => {
    if (!ANSWERS.includes(key)) post(key, value);
  };
  for (const gesture of GESTURES) {
    // Caught on the way down, before any script of the question hears of it. Scrolling goes on.
    document.addEventListener(
      gesture,
      event => {
        const target = event.target as Element | null;
        if (!target?.closest?.('.question-container') || target.closest(STILL_WORKS)) return;
        event.stopImmediatePropagation();
        if (gesture === 'click') event.preventDefault();
      },
      true,
    );
  }
}
