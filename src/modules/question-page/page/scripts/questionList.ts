/** Lists of questions to read again: graded tests, and bookmarks, which come page by page. */
import type { Delimiters } from '@/shared/pages/formulas';
import { onPlainCommand } from '@/shared/pages/page/lib/commands';
import { showLatePictures } from '@/shared/pages/page/lib/latePictures';
import { whenReady } from '@/shared/pages/page/lib/signals';
import { configure } from '@/shared/pages/page/lib/typeset';
import { encodeExamEvent } from '../../contract/examMessages';
import { page } from '../lib/page';
import { isAllSet, setParts } from '../lib/parts';

declare const args: { delimiters: Delimiters };

/** So long a list that has grown stands still. */
const STILL = 5000;

configure(args.delimiters, true);

const post = (frame: string): void => window.ReactNativeWebView?.postMessage(frame);

/** The server's HTML calls it. */
page.playVideoYoutube = code => post(encodeExamEvent('playVideoYoutube', code));

for (const unwanted of ['contextmenu', 'submit', 'reset']) {
  document.addEventListener(unwanted, event => event.preventDefault());
}

$(document).on('click', '[data-frame]', ({ currentTarget }) =>
  post(currentTarget.getAttribute('data-frame') ?? ''),
);

const prepare = (root: ParentNode): void => {
  $(root as Element)
    .find('input, button, select, textarea')
    .not('[data-frame]')
    .prop('disabled', true);
  showLatePictures(root);
  setParts();
};

const findQuestion = (number: string): Element | undefined => {
  const blocks = Array.from(document.querySelectorAll('.question-block'));
  return (
    blocks.find(block => block.getAttribute('data-number') === number) ??
    Array.from(document.querySelectorAll('span')).find(({ textContent }) =>
      textContent?.includes(number),
    )
  );
};

const cancel = (event: Event): void => event.preventDefault();
const MOVES = ['touchmove', 'wheel'];

const standStill = (): void => {
  for (const move of MOVES) document.addEventListener(move, cancel, { passive: false });
  setTimeout(() => {
    for (const move of MOVES) document.removeEventListener(move, cancel);
  }, STILL);
};

const append = (text: string): void => {
  const added = $('<div>').html(text).appendTo('.question-list');
  prepare(added[0] as HTMLElement);
  standStill();
};

onPlainCommand((key, value) => {
  if (key === 'scrollTo') {
    // On a long way through what isn't set yet, the place would move.
    const behavior = isAllSet() ? 'smooth' : 'auto';
    findQuestion(value)?.scrollIntoView({ behavior });
  }
  if (key === 'updateAjax' || key === 'updateAjaxEnd') append(value);
  if (key === 'updateAjaxEnd') $('#loadMore').hide();
});

whenReady(() => prepare(document));
