import type { Delimiters } from '../../formulas';
import { fetchIcons } from '../lib/icons';
import { tellMoved } from '../lib/layout';
import { tellShown, whenReady } from '../lib/signals';
import { configure, hub, typeset } from '../lib/typeset';

declare const args: { delimiters: Delimiters; first?: string };

/** A formula library that fails or hangs must not keep the question from the pupil. */
const LONGEST_WAIT = 3000;

const root = document.getElementById('container-fluid');
// Not `display: none`: scripts measure heights and draw connectors while the page is hidden.
if (root) root.style.visibility = 'hidden';
// A form of the content has nowhere to go: sent or emptied, it would take the answer with it.
for (const unwanted of ['contextmenu', 'submit', 'reset']) {
  document.addEventListener(unwanted, event => event.preventDefault());
}

configure(args.delimiters, args.first !== undefined);

let isShown = false;
const show = () => {
  if (isShown) return;
  isShown = true;
  document.body.style.opacity = '1';
  if (root) root.style.visibility = 'visible';
  fetchIcons();
  // Connector lines are drawn before formulas have their size.
  tellMoved();
  tellShown();
};

whenReady(() => {
  setTimeout(show, LONGEST_WAIT);
  // After all scripts of the question: they have put the saved answer in and hear taps by then.
  void Promise.resolve().then(() => {
    const { first } = args;
    if (!first) return typeset(undefined, show);
    const inSight = () => {
      typeset(Array.from(document.querySelectorAll(first)), show);
      typeset(undefined, tellMoved);
    };
    // Once the library is there: until then only functions are kept for it.
    const library = hub();
    library ? library.Queue(inSight) : show();
  });
});
