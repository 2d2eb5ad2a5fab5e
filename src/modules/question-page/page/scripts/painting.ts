import { whenReady } from '@/shared/pages/page/lib/signals';
import { savedAnswer, sendTexts } from '../lib/answer';
import { paint, paintAll } from '../lib/marks';

whenReady(() => {
  const view = $('.typeview-3');
  const cells = view.find('.question-container .numbrook-answer');
  const swatches = view.find('.question-container .numbrook-select');

  paintAll(cells, swatches, savedAnswer(view));

  let chosen: JQuery | undefined;
  swatches.on('click', function () {
    chosen = $(this);
  });
  cells.on('click', function () {
    if (!chosen) return;
    paint($(this), chosen);
    sendTexts(cells.toArray().map(cell => cell.getAttribute('value')));
  });
});
