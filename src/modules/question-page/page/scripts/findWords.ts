/*
 * Ticks the saved words, then sends the values of all ticked boxes at each click.
 */
import { whenReady } from '@/shared/pages/page/lib/signals';
import { savedAnswer, sendTexts, valuesOf } from '../lib/answer';
import { tickAll } from '../lib/marks';

whenReady(() => {
  const view = $('.typeview-7');
  const words = view.find<HTMLInputElement>('.question-container :checkbox');
  tickAll(words, savedAnswer(view));
  words.on('click', () => sendTexts(valuesOf(words.filter(':checked'))));
});
