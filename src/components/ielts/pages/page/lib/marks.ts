import type { MarkedStep } from '../../scripts';

export type Marked = MarkedStep & { root: HTMLElement };

export type Verdict = 'right' | 'wrong' | 'missed';

/** What to say of one choice. The right one is only pointed out to those who missed it. */
export const verdictOn = (
  { saved, right, checks }: Marked,
  slot: number,
  value: string,
): Verdict | undefined => {
  const answer = saved[slot];
  if (answer && answer === value) return checks[slot] ? 'right' : 'wrong';
  return value === right[slot] && !(answer && checks[slot]) ? 'missed' : undefined;
};

const NAMES = { right: 'Right', wrong: 'Wrong', missed: 'Right answer' };

/** Colours alone say nothing to those who listen. */
export const createSign = (verdict: Verdict | undefined, look: string): HTMLElement => {
  const sign = document.createElement('span');
  sign.className = look;
  if (verdict) {
    sign.setAttribute('role', 'img');
    sign.setAttribute('aria-label', NAMES[verdict]);
  }
  return sign;
};

const SIGNS = { right: 'checkmark', wrong: 'cross', missed: 'checkmark missed' };

export const addSign = (place: Element | null, verdict: Verdict | undefined): void => {
  if (verdict) place?.append(createSign(verdict, SIGNS[verdict]));
};

/** The right answer, where the finger is, until the next tap. */
const showNote = ({ pageX, pageY }: MouseEvent, text: string) => {
  const note = document.createElement('div');
  note.className = 'popover';
  note.setAttribute('role', 'status');
  note.textContent = `Answer: ${text}`;
  document.body.append(note);
  const rightmost = document.documentElement.clientWidth - note.offsetWidth;
  note.style.left = `${Math.max(0, Math.min(pageX, rightmost))}px`;
  note.style.top = `${pageY}px`;
  // This tap is still on its way to the document.
  setTimeout(() => document.addEventListener('click', () => note.remove(), { once: true }));
};

/** Stands where the gap was. */
export const answerBox = (isRight: boolean, text: string, right: string): HTMLElement => {
  const box = document.createElement('span');
  box.className = `border-fake-textinput ${isRight ? 'correct-answer' : 'uncorrect-answer'}`;
  box.setAttribute('role', 'button');
  const link = document.createElement('a');
  link.textContent = text;
  box.append(link);
  box.addEventListener('click', event => showNote(event, right));
  return box;
};
