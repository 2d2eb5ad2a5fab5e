import { whenReady } from '@/shared/pages/page/lib/signals';
import { savedAnswer, sendTexts } from '../lib/answer';
import { makeSortable, putInOrder } from '../lib/sortable';

whenReady(() => {
  const view = $('.typeview-9');
  const zone = view.find('.question-container .drop-zone').first();
  const nameOf = (item: Element) => item.getAttribute('value');
  putInOrder(zone.find('div.item'), savedAnswer(view), nameOf);

  makeSortable(zone, (_, isChanged) => {
    if (isChanged) sendTexts(zone.find('div[value]').toArray().map(nameOf));
  });
});
