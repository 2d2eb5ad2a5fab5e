import { whenMoved } from '@/shared/pages/page/lib/layout';
import { whenReady } from '@/shared/pages/page/lib/signals';
import { savedAnswer, sendTexts } from '../lib/answer';
import { makeSortable, putInOrder, visibleText } from '../lib/sortable';

/** One list for the whole page, whichever of its lists was sorted. */
const answer: string[] = [];

whenReady(() => {
  const view = $('.typeview-1');
  const lists = view.find('.question-container .dragula');
  // Items read as they were saved only once their formulas are set and the page shows.
  let isSettled = false;
  whenMoved(() => {
    isSettled = isSettled || putInOrder(lists.children(), savedAnswer(view), visibleText);
  });

  makeSortable(lists, list => {
    isSettled = true;
    list.children().each((position, item) => {
      answer[position] = visibleText(item);
    });
    sendTexts(answer);
  });
});
