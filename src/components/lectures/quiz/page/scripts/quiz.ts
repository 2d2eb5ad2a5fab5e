/** Without jQuery: starting it would take as long as all the rest of the page. */
import { whenReady } from '@/shared/pages/page/lib/signals';

const post = (...fields: string[]) => window.ReactNativeWebView?.postMessage(fields.join('---'));

const choose = (option: HTMLElement) => {
  for (const other of Array.from(option.parentElement?.children ?? [])) {
    const isChosen = other === option;
    other.setAttribute('aria-checked', String(isChosen));
    const badge = other.firstElementChild;
    if (badge?.classList.contains('answer')) badge.classList.toggle('selected', isChosen);
  }
  post('questionValue', option.dataset.question ?? '', option.dataset.stepid ?? '');
};

whenReady(() => {
  // What a teacher wrote may hold elements of the same classes.
  for (const option of document.querySelectorAll<HTMLElement>('.question > .container')) {
    option.addEventListener('click', () => choose(option));
  }
  document
    .querySelector('.button > .childButton')
    ?.addEventListener('click', () => post('ModalOpen', 'true'));
});
