/** Makes the server's questions answerable and reports each answer. One script for all skills. */
import { onCommand } from '@/shared/pages/page/lib/commands';
import { whenReady } from '@/shared/pages/page/lib/signals';
import type { PageArgs } from '../../scripts';
import {
  scriptTypeView11,
  scriptTypeView13,
  scriptTypeView14,
  scriptTypeView60,
} from '../lib/choices';
import { scriptTypeView12, scriptTypeView15 } from '../lib/gaps';
import { isList, isPassage, type Step, skill } from '../lib/step';

declare const args: PageArgs;

const KINDS: Record<number, ((step: Step) => void) | undefined> = {
  11: scriptTypeView11,
  12: scriptTypeView12,
  13: scriptTypeView13,
  14: scriptTypeView14,
  15: scriptTypeView15,
  60: skill === 'listening' ? scriptTypeView60 : undefined,
};

const leaveInput = () => {
  if (document.activeElement instanceof HTMLElement) document.activeElement.blur();
};

whenReady(() => {
  // It says what the bank is; the bank itself goes into the drop-downs.
  if (isList || isPassage) {
    document.querySelector('.question-container .list-item .title-item')?.remove();
  }
  for (const [position, step] of args.steps.entries()) {
    const root = isList ? document.querySelector(`.question-wrap-${position}`) : document.body;
    if (root instanceof HTMLElement) KINDS[step.typeView]?.({ ...step, root });
  }
});

if (isList) {
  // Not on the document: iOS tells that of taps on fields and links alone.
  document.querySelector('.container')?.addEventListener('click', ({ target }) => {
    if (target instanceof Element && !target.closest('input, textarea, select')) leaveInput();
  });
}

onCommand(key => {
  if (key === 'closeModal') leaveInput();
  if (/^scrollToIndex-/.test(key)) {
    document.getElementsByClassName(key)[0]?.scrollIntoView({ behavior: 'smooth', block: 'start' });
  }
});
