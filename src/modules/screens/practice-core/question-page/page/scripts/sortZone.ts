import { savedAnswer, sendTexts, withValue } from '../lib/answer';
import { makeSortable } from '../lib/sortable';

$(() => {
  const view = $('.typeview-9');
  const zone = view.find('.question-container .drop-zone').first();
  for (const value of savedAnswer(view)) withValue(zone.find('div.item'), value).appendTo(zone);

  makeSortable(zone, {
    update: () => {
      const items = zone.find('div[value]').toArray();
      sendTexts(items.map(item => item.getAttribute('value')));
    },
  });
});
