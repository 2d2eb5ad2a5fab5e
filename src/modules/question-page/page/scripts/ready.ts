import { page } from '../lib/page';

declare const args: { isResult: boolean };

const SPACES = /&nbsp;/g;

$(() => {
  page.lockAnswer(args.isResult);
  $('body p')
    .filter((_, paragraph) => paragraph.innerHTML.trim() === '&nbsp;')
    .remove();
  $('.mix-container')
    .find('i, i span')
    .each((_, element) => {
      // Written back only where there is something to remove: elements inside lose their handlers.
      const { innerHTML } = element;
      if (innerHTML.includes('&nbsp;')) element.innerHTML = innerHTML.replace(SPACES, '');
    });
});
