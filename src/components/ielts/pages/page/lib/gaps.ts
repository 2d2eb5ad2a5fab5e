import { spellAlone } from '@/shared/pages/page/lib/spelling';
import { onChooseAnswer } from './answer';
import { all, isList, markQuestion, type Step, TEXT_INPUTS } from './step';

/** Milliseconds after the last letter. */
const REST = 2_000;

/** Typed gaps. They report when they are left, and after a rest: an app may end without a word. */
export const scriptTypeView15 = (step: Step): void => {
  for (const [slot, input] of all<HTMLInputElement>(step.root, TEXT_INPUTS).entries()) {
    markQuestion(input, step.indexStart + slot);
    input.placeholder = `${step.indexStart + slot + 1}`;
    spellAlone(input);
    input.autocomplete = 'off';
    const saved = step.saved[slot];
    if (saved) input.value = saved;
    let timer: number | undefined;
    const report = () => {
      clearTimeout(timer);
      onChooseAnswer(step, slot, input.value);
    };
    input.addEventListener('blur', report);
    input.addEventListener('input', () => {
      clearTimeout(timer);
      timer = window.setTimeout(report, REST);
    });
  }
};

const option = (text: string, value: string) => {
  const element = document.createElement('option');
  element.textContent = text;
  element.value = value;
  return element;
};

/** The options of a step's drop-downs. They leave the page. */
export const takeBank = (root: HTMLElement): { text: string; value: string }[] => {
  const bank = all(root, `${isList ? '.list-item ' : ''}[class^="item-container"] .item`).map(
    item => ({
      text: item.textContent?.trim() ?? '',
      value: String(Number.parseInt(item.getAttribute('value') ?? '', 10)),
    }),
  );
  if (bank.length > 0) {
    root.querySelector(isList ? '.list-item' : '[class^="item-container"]')?.remove();
  }
  return bank;
};

/** Drop-downs in the place of gaps. */
export const scriptTypeView12 = (step: Step): void => {
  const { root, saved, indexStart } = step;
  /** `holder`: which drop-down has taken it. */
  const bank = takeBank(root).map(item => ({ ...item, holder: -1 }));
  if (bank.length === 0) return;

  /** What was saved for one slot stays barred from the others for the life of the page. */
  const offered = (slot: number) =>
    bank.filter(
      ({ value, holder }) =>
        (holder < 0 || holder === slot) &&
        !saved.some((other, position) => position !== slot && other === value),
    );
  const fill = (select: HTMLSelectElement, slot: number, chosen: string) => {
    select.length = 1;
    select.append(...offered(slot).map(({ text, value }) => option(text, value)));
    select.value = chosen;
    // Nothing of that value.
    if (select.selectedIndex < 0) select.selectedIndex = 0;
  };

  const before = all(document, 'select').length;
  const selects = all(root, '.drop-zone').map((zone, slot) => {
    const select = document.createElement('select');
    select.id = `select-${before + slot}`;
    const placeholder = option(`${indexStart + slot + 1}`, '');
    placeholder.disabled = true;
    select.append(placeholder);
    fill(select, slot, saved[slot] ?? '');
    markQuestion(select, indexStart + slot);
    zone.replaceWith(select);
    return select;
  });
  for (const [slot, select] of selects.entries()) {
    select.addEventListener('change', () => {
      for (const item of bank) {
        if (item.holder === slot) item.holder = -1;
        if (item.value === select.value) item.holder = slot;
      }
      onChooseAnswer(step, slot, select.value);
      for (const [other, { value }] of selects.entries()) {
        const element = selects[other];
        if (element && other !== slot) fill(element, other, value);
      }
    });
  }
};
