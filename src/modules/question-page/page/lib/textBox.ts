import { page } from './page';

/** Milliseconds. */
const BETWEEN_REPORTS = 10_000;

/**
 * Text boxes report when they are left. An essay takes long, and an app may end without a word: while
 * something new is written they report every ten seconds too.
 */
export const onWritten = (
  boxes: JQuery<HTMLInputElement>,
  report: (box: HTMLInputElement) => void,
): void => {
  boxes.each((_, box) => {
    let timer: number | undefined;
    let told = box.value;
    const tell = () => {
      told = box.value;
      report(box);
    };
    /** For a browser nothing has changed when the old text stands there again. */
    const tellNews = () => {
      if (box.value !== told) tell();
    };
    const tellMeanwhile = () => {
      timer = undefined;
      if (!page.isLocked) tellNews();
    };
    $(box)
      .on('focus', () => {
        told = box.value;
      })
      .on('input', () => {
        timer ??= window.setTimeout(tellMeanwhile, BETWEEN_REPORTS);
      })
      .on('change', tell)
      .on('blur', () => {
        clearTimeout(timer);
        timer = undefined;
        tellNews();
      });
  });
};

/** Number boxes speak the browser's language, not the page's. */
const DECIMAL_SIGN = (0.5).toLocaleString().charAt(1);

/** What comes as one text keeps its number. Two would be joined to a third one: it keeps neither. */
const numberIn = (text: string): string => {
  const plain = text.replace(/\s/g, '').replace(/[−–]/g, '-');
  if (/^[\d.,-]*$/.test(plain)) return plain;
  const [number = '', another] = plain.match(/-?\d+(?:[.,]\d+)*/g) ?? [];
  return another ? '' : number;
};

/**
 * WebKit lets anything into a number's box, and then has no value for it: the answer would be empty.
 * An English Chromium drops the comma of "0,5", and the answer would be "05".
 */
export const takeNumbersAlone = (box: HTMLInputElement): void => {
  let isFitting = false;
  /** A Vietnamese box has no value for "5.". iPhones' boxes go by the region: only they know their sign. */
  const fitLastSign = (text: string) => {
    if (isFitting || !/[.,]$/.test(text) || !box.validity.badInput) return;
    isFitting = true;
    // Chromium refuses while another command runs. Whoever gave that one asks again.
    if (document.execCommand('delete')) {
      const other = text.endsWith(',') ? '.' : ',';
      // With nothing before it a point is right everywhere, and a second sign nowhere.
      const sign = box.value ? !box.value.includes('.') && other : '.';
      if (sign) document.execCommand('insertText', false, sign);
    }
    isFitting = false;
  };
  box.addEventListener('beforeinput', event => {
    // WebKit tells of what is put in here, too.
    if (isFitting) return;
    const text = event.data ?? '';
    const number = numberIn(text).replace(/^(-?\d*),(\d*)$/, `$1${DECIMAL_SIGN}$2`);
    // While a keyboard composes, nothing can be refused.
    if (number === text || !event.cancelable) return;
    event.preventDefault();
    if (number) document.execCommand('insertText', false, number);
    fitLastSign(number);
  });
  box.addEventListener('input', event => {
    const { data, isComposing } = event as InputEvent;
    if (!isComposing) fitLastSign(data ?? '');
  });
  // It would count the number up or down while the pupil means to read on.
  box.addEventListener('wheel', () => box.blur(), { passive: true });
};

/** The essay's box is as high as its text. */
export const fitTextBox = (): void => {
  $('textarea#text-area').each((_, box) => {
    box.style.height = 'auto';
    box.style.height = `${box.scrollHeight + box.offsetHeight - box.clientHeight}px`;
  });
};
