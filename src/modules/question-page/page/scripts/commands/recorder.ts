/*
 * Shows on the record button whether a recording runs, and counts its time as text. Start and stop
 * share two timers, one for the count and one for the button's rest.
 */
import { page } from '../../lib/page';

let counting: number | undefined;
let waking: number | undefined;

/** The button rests for a second, so that a double tap doesn't start and stop at once. */
const rest = (button: JQuery) => {
  // Otherwise a start and a stop 600 ms apart would wake the button 400 ms after the stop.
  window.clearTimeout(waking);
  button.css('pointer-events', 'none');
  waking = window.setTimeout(() => button.css('pointer-events', 'auto'), 1000);
};

export const startRecorder = (): void => {
  const button = $('.choose-audio');
  const timer = $('.record-timer');
  let seconds = 0;
  rest(button);
  button.attr('starting', 'true').css('background', '#FF6372');
  timer.text(page.convertCountdown(seconds));
  // A second start without a stop would leave the first count running, with nothing left to end
  // it.
  window.clearInterval(counting);
  counting = window.setInterval(() => {
    seconds += 1;
    timer.text(page.convertCountdown(seconds));
  }, 1000);
};

export const stopRecorder = (): void => {
  const button = $('.choose-audio');
  window.clearInterval(counting);
  rest(button);
  button.attr('starting', 'false').css('background', '#2B4182');
  $('.record-timer').text('Ghi âm');
};
