import { page, type Texts } from './page';

/** Every answer travels whole, never as a difference. */
export const sendTexts = (dataOptionText: Texts): void =>
  page.postMessage('SendAnswer', { dataOptionText });

export const savedAnswer = (view: JQuery): Texts => page.getAttributeData(view).userOptionText;

/**
 * The question's own boxes for words and numbers. Written answers have scripts of their own: were
 * they taken along, an essay's link would replace the essay.
 */
export const textInputs = (root: JQuery): JQuery<HTMLInputElement> =>
  root
    .find<HTMLInputElement>('input')
    .not('.xdict-extension-keyword, .input-link, .text-area')
    .filter((_, { type }) => type === 'text' || type === 'number');

export const fillTexts = (inputs: JQuery<HTMLInputElement>, answers: Texts): void => {
  inputs.slice(0, answers.length).each((index, input) => {
    input.value = answers[index] ?? '';
  });
};

export const valuesOf = (inputs: JQuery): string[] =>
  inputs.toArray().map(input => (input as HTMLInputElement).value);

/** A last Return leaves a line break that nobody sees, and the answer would no longer be the same. */
export const withoutLastBreak = (text: string): string => text.replace(/\n+$/, '');

/** The attribute as well: stylesheets and copies of the question go by it. */
export const setChecked = (inputs: JQuery, isChecked: boolean): void => {
  inputs.attr('checked', isChecked ? 'checked' : null).prop('checked', isChecked);
};

/** A saved text is compared, never put into a selector. */
export const withValue = (elements: JQuery, value: string | null | undefined): JQuery =>
  elements.filter((_, element) => element.getAttribute('value') === value);
