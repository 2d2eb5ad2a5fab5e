import { classes, type Html, html } from '@/shared/pages/html';
import type { DataStandard, Id, OptionRecord } from '../contract/question';

/** How an option is marked: the ending of four class names, and the text of its tag. */
export type OptionState = { name?: 'correct' | 'wrong' | 'select'; text: string };

export const unmarked: OptionState = { text: '' };
export const answered: OptionState = { name: 'select', text: 'Đã trả lời' };
const chosen: OptionState = { name: 'select', text: 'Đáp án của bạn' };
const wrong: OptionState = { name: 'wrong', text: 'Bạn đã trả lời sai' };

export const stateClasses = (base: string, state: OptionState, prefix = base): string =>
  classes(base, state.name && `${prefix}-${state.name}`);

export const renderHighlight = (state: OptionState): Html =>
  html`<div class="${stateClasses('hight-light-answer', state, 'hight-light')}">${state.text}</div>\n`;

/** `userOptionId` counts on the pages of the test player alone. */
export const resultState = (
  isRightOption: boolean,
  { rightAnswer }: DataStandard,
  { userSelected }: OptionRecord,
  id: Id,
  userOptionId: Id[] = [],
): OptionState => {
  if (isRightOption) {
    return {
      name: 'correct',
      text: rightAnswer === true ? 'Bạn đã trả lời đúng' : 'Đáp án đúng',
    };
  }
  if (userSelected) return rightAnswer === undefined ? answered : wrong;
  return userOptionId.length > 0 && userOptionId.join(',') === String(id) ? answered : unmarked;
};

export const chosenState = (id: Id, userOptionId: Id[] = []): OptionState =>
  userOptionId.length > 0 && String(userOptionId[0]) === String(id) ? chosen : unmarked;
