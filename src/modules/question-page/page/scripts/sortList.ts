import { whenReady } from '@/shared/pages/page/lib/signals';
import { sendTexts } from '../lib/answer';
import { makeSortable, visibleText } from '../lib/sortable';

/** One list for the whole page, whichever of its lists was sorted. */
const answer: string[] = [];

whenReady(() => {
  makeSortable($('.question-container .dragula'), list => {
    list.children().each((position, item) => {
      answer[position] = visibleText(item);
    });
    sendTexts(answer);
  });
});
