import { onCommand } from '@/shared/pages/page/lib/commands';
import { whenReady } from '@/shared/pages/page/lib/signals';
import type { PageStep } from '../../scripts';
import type { StepKind } from '../../stepKinds';
import { isList, isPassage } from './step';

const leaveInput = () => {
  if (document.activeElement instanceof HTMLElement) document.activeElement.blur();
};

/** Gives each step to the function of its kind, and lets the app scroll. */
export const startPage = <Given extends PageStep>(
  steps: Given[],
  kinds: Record<StepKind, ((step: Given & { root: HTMLElement }) => void) | undefined>,
): void => {
  whenReady(() => {
    // It says what the bank is; the bank itself goes into the drop-downs.
    if (isList || isPassage) {
      document.querySelector('.question-container .list-item .title-item')?.remove();
    }
    for (const [position, step] of steps.entries()) {
      const root = isList ? document.querySelector(`.question-wrap-${position}`) : document.body;
      if (root instanceof HTMLElement) kinds[step.typeView]?.({ ...step, root });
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
      document
        .getElementsByClassName(key)[0]
        ?.scrollIntoView({ behavior: 'smooth', block: 'start' });
    }
  });
};
