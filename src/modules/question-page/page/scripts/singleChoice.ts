import { whenReady } from '@/shared/pages/page/lib/signals';
import { isMockExam } from '../lib/mockExam';
import { page } from '../lib/page';
import { CHOSEN_ROW, markChosen, optionRows } from '../lib/rows';

whenReady(() => {
  const rows = optionRows();
  rows.on('click', function () {
    const option = $(this);
    const isTakenBack = isMockExam && option.is(CHOSEN_ROW);
    markChosen(rows, isTakenBack ? $() : option);

    const value = option.attr('value') ?? '';
    // A number only where nothing of the id gets lost by it.
    const id = String(Number(value)) === value ? Number(value) : value;
    page.postMessage('SendAnswer', { dataOptionId: [id] });
  });
});
