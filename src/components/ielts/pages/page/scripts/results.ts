/** Marks the questions of a page that was handed in. Nothing on it is answered any more. */
import type { ResultArgs } from '../../scripts';
import { StepKind } from '../../stepKinds';
import {
  restoreChoices,
  scriptTypeView11,
  scriptTypeView13,
  scriptTypeView14,
} from '../lib/choices';
import { takeBank } from '../lib/gaps';
import { addSign, answerBox, createSign, type Marked, verdictOn } from '../lib/marks';
import { startPage } from '../lib/start';
import { all, markQuestion, TEXT_INPUTS } from '../lib/step';

declare const args: ResultArgs;

const UNANSWERED = 'unanswered';

const markChoice = (step: Marked) => {
  scriptTypeView11(step);
  for (const radio of all<HTMLInputElement>(step.root, '.item-container input[type=radio]')) {
    radio.disabled = !radio.checked;
    addSign(radio.closest('label'), verdictOn(step, 0, radio.value));
  }
};

const markSeveral = (step: Marked) => {
  scriptTypeView13(step);
  const boxes = '.question-container input[type=checkbox]';
  for (const box of all<HTMLInputElement>(step.root, boxes)) {
    const isRight = step.right.includes(box.value);
    box.disabled = true;
    if (box.checked) addSign(box.parentElement, isRight ? 'right' : 'wrong');
    else if (isRight) addSign(box.parentElement, 'missed');
  }
};

const DOTS = {
  right: 'radio-checked-correct-user',
  wrong: 'radio-checked-uncorrect',
  missed: 'radio-checked-correct',
};

const markTable = (step: Marked) => {
  scriptTypeView14(step);
  for (const [row, line] of all(step.root, '.divTableBody .divTableRow').entries()) {
    for (const radio of all<HTMLInputElement>(line, 'input[type=radio]')) {
      const verdict = verdictOn(step, row, radio.value);
      radio.replaceWith(createSign(verdict, `fake-radio ${verdict ? DOTS[verdict] : ''}`));
    }
  }
};

/** `name` turns an answer into what the pupil read. */
const markGaps = (step: Marked, selector: string, name = (answer: string) => answer) => {
  for (const [slot, gap] of all(step.root, selector).entries()) {
    const answer = step.saved[slot];
    const box = answerBox(
      step.checks[slot] ?? false,
      answer ? name(answer) : UNANSWERED,
      name(step.right[slot] ?? ''),
    );
    markQuestion(box, step.indexStart + slot);
    gap.replaceWith(box);
  }
};

startPage(args.steps, {
  [StepKind.Choice]: markChoice,
  [StepKind.DropDowns]: step => {
    const bank = new Map(takeBank(step.root).map(({ value, text }) => [value, text]));
    markGaps(step, '.drop-zone', answer => bank.get(String(Number.parseInt(answer, 10))) ?? '');
  },
  [StepKind.Several]: markSeveral,
  [StepKind.Table]: markTable,
  [StepKind.Gaps]: step => markGaps(step, TEXT_INPUTS),
  [StepKind.ChoiceLists]: restoreChoices,
});
