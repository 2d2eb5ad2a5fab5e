import { whenReady } from '@/shared/pages/page/lib/signals';
import { sendTexts, setChecked } from '../lib/answer';
import { fillRows } from '../lib/marks';
import { page } from '../lib/page';

whenReady(() => {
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
