/*
 * Marks the pupil's choice and the right one on the question's own option rows, once the answer is
 * shown. Options and rows are matched by position alone. True-or-false questions get a tick or a
 * cross on each row, all others a coloured row with a label.
 */
import type { ShowAnswerPayload } from '../../../contract/messages';
import { optionRows } from '../../lib/rows';

const TRUE_OR_FALSE = '1';

const mark = (row: JQuery, state: 'correct' | 'wrong', text: string) => {
  row.addClass(`option-container-${state}`);
  row.children('.hight-light-answer').addClass(`hight-light-${state}`).text(text);
  row.children('.ans-container').addClass(`ans-container-${state}`);
  row.find('> .ans-container > .ans-text').addClass(`ans-text-${state}`);
};

export const markOptions = (answer: ShowAnswerPayload): void => {
  const { userOptionText, answerFreeText } = answer;
  const options = answer.options ?? [];
  const rows = optionRows();

  if ($('#container-fluid').attr('type-answer') === TRUE_OR_FALSE) {
    options.forEach((_, index) => {
      const given = userOptionText?.[index];
      // Without the check for text, an answer missing on both sides would compare as equal and
      // count as right.
      const isRight = typeof given === 'string' && given === answerFreeText?.[index];
      const icon = isRight
        ? $('<i class="fa fa-check">').css({ color: '#4CAF79', fontSize: 14 })
        : $('<i class="fa fa-times">').css({ color: '#D9534F', fontSize: 18 });
      rows.eq(index).append(icon);
    });
    return;
  }

  options.forEach(({ isAnswer, userSelect }, index) => {
    const row = rows.eq(index).removeClass('option-container-select');
    row.children('.ans-container').removeClass('ans-container-select');
    row.find('> .ans-container > .ans-text').removeClass('ans-text-select');
    // Being right comes first: a right option that the pupil picked gets only the label of the
    // right answer.
    if (isAnswer) mark(row, 'correct', 'Đáp án đúng');
    else if (userSelect) mark(row, 'wrong', 'Đáp án của bạn');
  });
};
