import type { PageArgs, PageStep } from '../../scripts';

/** What the builder gives the script. */
declare const args: PageArgs;

export const { skill, isPassage } = args;

/** Pages with all steps. A reading page has one, without a wrapper, and is never scrolled by the app. */
export const isList = skill !== 'reading';

export interface Step extends PageStep {
  root: HTMLElement;
}

export const all = <Kind extends HTMLElement>(root: ParentNode, selector: string): Kind[] => [
  ...root.querySelectorAll<Kind>(selector),
];

export const TEXT_INPUTS = 'input[type=text], input:not([type])';

/** The app scrolls to a question by this class. */
export const markQuestion = (element: Element | null, number: number): void => {
  if (isList) element?.classList.add(`scrollToIndex-${number}`);
};

/** Authors use the same ids and names again and again: a tap would answer another question. */
export const ownLabel = (label: HTMLLabelElement | null, input: Element, suffix: string): void => {
  input.id += suffix;
  if (label) label.htmlFor = input.id;
};
