import { whenReady } from '@/shared/pages/page/lib/signals';
import { fillRows, judgeRows } from '../lib/marks';
import { page } from '../lib/page';

whenReady(() => {
  const view = $('.typeview-5');
  const { userOptionText, answerFreeText } = page.getAttributeData(view);
  const rows = view.find('.question-container .numbrook-question');
  fillRows(rows, 'ans-group', userOptionText);
  fillRows(view.find('#explain .numbrook-question'), 'exp-group', answerFreeText);

  judgeRows(rows);
});
