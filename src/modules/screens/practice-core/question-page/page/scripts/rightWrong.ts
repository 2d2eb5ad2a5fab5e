import { sendTexts, setChecked, withValue } from '../lib/answer';
import { page, type Texts } from '../lib/page';

/** Every row is a group of its own, answered or not: a choice must not undo the row above. */
const fillRows = (rows: JQuery, group: string, answers: Texts) => {
  rows.each((position, row) => {
    const radios = $(row).find(':radio').attr('name', `${group}-${position}`);
    const answer = answers[position];
    if (answer === undefined) return;
    setChecked(radios, false);
    setChecked(withValue(radios, answer), true);
  });
};

$(() => {
  const view = $('.typeview-5');
  const { userOptionText, answerFreeText } = page.getAttributeData(view);
  const rows = view.find('.question-container .numbrook-question');
  fillRows(rows, 'ans-group', userOptionText);
  fillRows(view.find('.explain .numbrook-question'), 'exp-group', answerFreeText);

  rows.find(':radio').on('click', function () {
    setChecked($(this).closest('.numbrook-question').find(':radio'), false);
    setChecked($(this), true);
    sendTexts(
      rows.toArray().map(row => {
        const chosen = $(row).find(':radio:checked');
        return chosen.attr('value') ?? 'null';
      }),
    );
  });
});
