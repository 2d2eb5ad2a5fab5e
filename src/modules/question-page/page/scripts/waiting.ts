import { page } from '../lib/page';

/** Scripts that the browser only reads don't run when they are moved: a copy does. */
const run = (read: HTMLScriptElement): Promise<unknown> | undefined => {
  const script = document.createElement('script');
  for (const { name, value } of Array.from(read.attributes)) script.setAttribute(name, value);
  script.text = read.text;
  const file = read.src
    ? new Promise(done => {
        script.onload = done;
        script.onerror = done;
      })
    : undefined;
  read.replaceWith(script);
  return file;
};

const addressOf = (script: HTMLScriptElement) => script.getAttribute('src') ?? '';

/**
 * Puts a question's document into this page. All happens as if the browser had just opened it,
 * except that the libraries have started.
 */
page.takeDocument = async text => {
  const { head, body, scripts } = document;
  const libraries = Array.from(scripts, addressOf).filter(Boolean);
  const next = new DOMParser().parseFromString(text, 'text/html');

  // MathJax's own rules stay behind those of the question, and its ruler in the body.
  const first = head.querySelector('style');
  for (const style of Array.from(next.head.querySelectorAll('style'))) {
    head.insertBefore(style, first);
  }
  document.getElementById('container-fluid')?.remove();
  body.removeAttribute('style');
  const own = Array.from(next.body.querySelectorAll('script'));
  body.prepend(...Array.from(next.body.childNodes));

  for (const script of own) {
    if (libraries.includes(addressOf(script))) continue;
    // Only for a file: whatever waits lets the browser draw what isn't ready.
    const file = run(script);
    if (file) await file;
  }
};
