import { sendTexts } from '../lib/answer';
import { makeSortable } from '../lib/sortable';

/** One list for the whole page, whichever of its lists was sorted. */
const answer: string[] = [];

$(() => {
  makeSortable($('.dragula'), {
    stop() {
      const items = Array.from((this as unknown as Element).children);
      items.forEach((item, position) => {
        // biome-ignore lint/performance/useDomNodeTextContent: a set formula hides its source there
        answer[position] = (item as HTMLElement).innerText.trim();
      });
      sendTexts(answer);
    },
  });
});
