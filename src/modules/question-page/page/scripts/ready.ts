import { TypeAnswer } from '@/shared/constants/playerEnums';
import { whenReady } from '@/shared/pages/page/lib/signals';
import { spellAlone } from '@/shared/pages/page/lib/spelling';
import { showEdges } from '../lib/edges';
import { hasContent } from '../lib/explanation';
import { page } from '../lib/page';
import { fitTextBox, takeNumbersAlone } from '../lib/textBox';

declare const args: { isResult: boolean };

showEdges();
// Sent as soon as the page shows, too.
window.addEventListener('resize', fitTextBox);

whenReady(() => {
  page.lockAnswer(args.isResult);
  const boxes = $('.question-container').find<HTMLInputElement>('input, textarea');
  // Essays keep the phone's help.
  if (Number($('#container-fluid').attr('type-answer')) !== TypeAnswer.NoAnswer) {
    boxes.each((_, box) => spellAlone(box));
  }
  boxes.filter('[type=number]').each((_, box) => takeNumbersAlone(box));
  if (args.isResult) {
    // No title over nothing.
    const [explanation, solution] = [$('#explain'), $('.box-explain')];
    if (!hasContent(explanation.find('.content-explain'))) explanation.hide();
    if (!hasContent(solution)) solution.prev().add(solution).hide();
  }
  $('body p')
    .filter((_, paragraph) => paragraph.innerHTML.trim() === '&nbsp;')
    .remove();
  $('.mix-container')
    .find('i, i span')
    .each((_, element) => {
      // Written back only where there is something to replace: elements inside lose their handlers.
      const { innerHTML } = element;
      if (innerHTML.includes('&nbsp;')) element.innerHTML = innerHTML.replace(/&nbsp;/g, ' ');
    });
});
