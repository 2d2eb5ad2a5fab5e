/*
 * Fills the question's selects with the choices listed on the page, puts saved answers back and
 * sends all selects whenever one changes.
 */
import { whenReady } from '@/shared/pages/page/lib/signals';
import { savedAnswer, sendTexts } from '../lib/answer';
import { page } from '../lib/page';

const choices = $('.question-container .select-item')
  .toArray()
  .map(item => item.getAttribute('value') ?? '');

const addChoices = (selects: JQuery) =>
  selects.each((_, select) => {
    // The hidden empty option lets a select stand without a choice, and can't be picked from the
    // list.
    $(select).append(
      $('<option value="" hidden>'),
      choices.map(choice => $('<option>').val(choice).text(choice)),
    );
  });

page.fillAnswerTemplate67 = (root, answers) => {
  const selects = root.find<HTMLSelectElement>('select');
  // A copy of the question comes as the server wrote it, without choices.
  addChoices(selects.not(':has(option)'));
  selects.each((position, select) => {
    const answer = answers[position];
    // "2_red" selects "red"; a text without an underscore is taken whole, as -1 + 1 is 0.
    select.value = answer?.slice(answer.indexOf('_') + 1) ?? '';
  });
};

const selects = $<HTMLSelectElement>('.question-container select');
addChoices(selects);
// With only the second of two selects set to "red", this sends null and "2_red".
selects.on('change', () =>
  sendTexts(
    selects.toArray().map(({ value }, position) => (value ? `${position + 1}_${value}` : null)),
  ),
);

whenReady(() => {
  $('.template-67').each((_, view) => page.fillAnswerTemplate67?.($(view), savedAnswer($(view))));
});
