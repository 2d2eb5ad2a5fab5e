/*
 * Labels the one option that was chosen earlier, and takes that mark off the others.
 */
import type { Id } from '../../../contract/messages';
import { optionRows } from '../../lib/rows';

/** Marks the option that the school's exam has stored. */
export const showStoredChoice = ({ dataOptionId }: { dataOptionId?: Id[] }): void => {
  const id = dataOptionId?.[0];
  if (id === undefined || id === null) return;
  const rows = optionRows();
  const byValue = rows.filter((_, row) => row.getAttribute('value') === String(id));
  // If no row has the id as its value, it counts as a position from 0: 2 means the third row.
  const row = byValue.length > 0 ? byValue.first() : rows.eq(Number(id));
  $('.hight-light-answer').removeClass('hight-light-select');
  row.find('.hight-light-answer').addClass('hight-light-select').text('Đáp án của bạn');
};
