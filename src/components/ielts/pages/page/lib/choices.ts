import { onChooseAnswer, onChooseAnswer13 } from './answer';
import { all, isList, markQuestion, ownLabel, type Step, skill } from './step';

/** One of several. */
export const scriptTypeView11 = (step: Step): void => {
  if (isList) markQuestion(step.root, step.indexStart);
  for (const [place, group] of all(step.root, '.item-container').entries()) {
    for (const [position, label] of all<HTMLLabelElement>(group, 'label').entries()) {
      const radio = label.querySelector<HTMLInputElement>('input[type=radio]');
      if (!radio) continue;
      ownLabel(label, radio, `${position}${place}${step.stepId}`);
      if (isList) radio.name += `${place}${step.stepId}`;
      radio.checked = radio.value === step.saved[0];
      radio.addEventListener('change', () => onChooseAnswer(step, 0, radio.value));
    }
  }
};

/** As many as the question allows. */
export const scriptTypeView13 = (step: Step): void => {
  const container = step.root.querySelector('.question-container');
  if (!container) return;
  const amount = Number(container.getAttribute('chooseamount'));
  const isLimited = Number.isInteger(amount) && amount > 0;
  const last = isLimited ? step.indexStart + amount - 1 : step.indexEnd;
  for (let number = step.indexStart; number <= last; number += 1) markQuestion(container, number);

  const boxes: HTMLInputElement[] = [];
  const hold = () => {
    const isFull = isLimited && boxes.filter(({ checked }) => checked).length >= amount;
    for (const box of boxes) box.disabled = isFull && !box.checked;
  };
  for (const [position, item] of all(container, '.answer-item').entries()) {
    const box = item.querySelector<HTMLInputElement>('input[type=checkbox]');
    if (!box) continue;
    ownLabel(item.querySelector('label'), box, `-${step.stepId}${position}`);
    box.checked = step.saved.includes(box.value);
    boxes.push(box);
    box.addEventListener('change', () => {
      hold();
      const chosen = boxes.map(({ checked, value }) => (checked ? value : ''));
      onChooseAnswer13(step, skill === 'listening' ? chosen : chosen.filter(Boolean));
    });
  }
  hold();
};

/** A table with one choice a row. */
export const scriptTypeView14 = (step: Step): void => {
  const table = step.root.querySelector<HTMLElement>('.divTable');
  const columns = all(step.root, '.divTableHead').length - 1;
  // A finger needs room between the letters of a map.
  const first = Math.max(3, 9 - columns);
  if (table && columns > 0) table.style.gridTemplateColumns = `${first}fr repeat(${columns}, 1fr)`;
  for (const [row, line] of all(step.root, '.divTableBody .divTableRow').entries()) {
    markQuestion(line, step.indexStart + row);
    for (const radio of all<HTMLInputElement>(line, 'input[type=radio]')) {
      radio.name += `-${step.stepId}${row}`;
      radio.checked = radio.value === step.saved[row];
      radio.addEventListener('change', () => onChooseAnswer(step, row, radio.value));
    }
  }
};

/** The boxes of a list, with what was saved. Other lists of the page may have the same ids and names. */
export const restoreChoices = (step: Step): HTMLInputElement[] => {
  const inputs = all<HTMLInputElement>(step.root, 'input[type=checkbox], input[type=radio]');
  for (const [position, input] of inputs.entries()) {
    ownLabel(input.labels?.[0] ?? null, input, `-${step.stepId}${position}`);
    if (input.name) input.name += `-${step.stepId}`;
    input.checked = step.saved.includes(input.value);
  }
  return inputs;
};

/** Any choices: the step's answer is the list of all that are chosen, in the order of the taps. */
export const scriptTypeView60 = (step: Step): void => {
  const chosen = step.saved.filter(Boolean);
  const inputs = restoreChoices(step);
  for (const [position, input] of inputs.entries()) {
    input.addEventListener('change', () => {
      if (input.checked) chosen.push(input.value);
      for (const { checked, value } of inputs) {
        const place = checked ? -1 : chosen.indexOf(value);
        if (place >= 0) chosen.splice(place, 1);
      }
      onChooseAnswer13(step, chosen, position);
    });
  }
};
