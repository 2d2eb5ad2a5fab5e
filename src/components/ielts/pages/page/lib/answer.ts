import { writeAnswer } from '../../answerMessage';
import { type Step, skill } from './step';

/** Of one slot of the step; a slot has its own question. */
export const onChooseAnswer = (step: Step, slot: number, value: string): void =>
  post(step, value, step.indexStart + slot + 1, slot);

/** Of the whole step. */
export const onChooseAnswer13 = (step: Step, value: string[], position = 0): void =>
  post(step, value, step.indexStart + 1, position);

const post = (step: Step, value: string | string[], index: number, indexSelect: number) =>
  window.ReactNativeWebView?.postMessage(
    writeAnswer(skill, step.typeView, { value, index, indexSelect, stepId: step.stepId }),
  );
