import { type Html, html, nothing } from '@/shared/pages/html';
import type { DataStandard, Id } from '../contract/question';

type Texts = DataStandard['userOptionText'];

const choice = (id: Id, value: 'true' | 'false', saved: string | null | undefined): Html => {
  const [place, label] = value === 'true' ? ['correct', 'Đúng'] : ['wrong', 'Sai'];
  const isChecked = saved === value && html` checked`;
  return html`<span class="option-bool"><input type="radio" name="option-${id}" id="${place}-${id}" value="${value}"${isChecked}><label for="${place}-${id}">${label}</label></span>\n`;
};

/** "Đúng" and "Sai" of one statement. */
export const renderChoices = (id: Id, saved: string | null | undefined): Html =>
  html`${choice(id, 'true', saved)}${choice(id, 'false', saved)}`;

/** Whether a statement was judged rightly; nothing when the pupil answered none. */
export const renderMark = (position: number, saved: Texts, right: Texts): Html => {
  if (!saved?.length) return nothing;
  const isRight = saved[position] !== undefined && saved[position] === right?.[position];
  return isRight
    ? html`<i class="fa fa-check" style="margin:0 6px;color:#4CAF79"></i>\n`
    : html`<i class="fa fa-times" style="margin:0 6px;color:#D9534F"></i>\n`;
};
