import { sendTexts } from '../lib/answer';

const VIEWS = '.typeview-undefined, .typeview-0, .typeview-5';

$(() => {
  $(VIEWS)
    .find('.option-bool :radio')
    .on('change', () => {
      const rows = $('.option-container').toArray();
      sendTexts(rows.map(row => $(row).find('.option-bool :checked').attr('value') ?? 'null'));
    });
});
