/**
 * For answers that count letter by letter: the phone must not spell for the pupil. `autocomplete` stays
 * on where Vietnamese is written: without suggestions some of Android's keyboards compose no letters.
 */
export const spellAlone = (box: HTMLElement): void => {
  box.setAttribute('autocapitalize', 'off');
  box.setAttribute('autocorrect', 'off');
  box.spellcheck = false;
};
