import { sendTexts, setChecked, withValue } from './answer';
import type { Texts } from './page';

/** Every row is a group of its own, answered or not: a choice must not undo the row above. */
export const fillRows = (rows: JQuery, group: string, answers: Texts): void => {
  rows.each((position, row) => {
    const radios = $(row).find(':radio').attr('name', `${group}-${position}`);
    const answer = answers[position];
    if (answer === undefined) return;
    setChecked(radios, false);
    setChecked(withValue(radios, answer), true);
  });
};

/** Rows with two named buttons, which also stand among other inputs. */
export const STATEMENTS = '.numbrook-question:has([id^="numbrook-answer-"][id$="-wrong"])';

/** Each row is judged right or wrong: the answer tells of all of them. */
export const judgeRows = (rows: JQuery): void => {
  rows.find(':radio').on('click', function () {
    setChecked($(this).closest(rows).find(':radio'), false);
    setChecked($(this), true);
    sendTexts(
      rows.toArray().map(row => {
        const chosen = $(row).find(':radio:checked');
        return chosen.attr('value') ?? 'null';
      }),
    );
  });
};

export const paint = (cell: JQuery, swatch: JQuery): void => {
  cell
    .css('background-color', swatch.css('background-color'))
    .attr('value', swatch.attr('value') ?? '');
};

export const paintAll = (cells: JQuery, swatches: JQuery, answers: Texts): void =>
  answers.forEach((value, position) => {
    const swatch = withValue(swatches, value).first();
    if (swatch.length > 0) paint(cells.eq(position), swatch);
  });

export const tickAll = (boxes: JQuery<HTMLInputElement>, answers: Texts): void =>
  setChecked(
    boxes.filter((_, box) => answers.includes(box.value)),
    true,
  );
