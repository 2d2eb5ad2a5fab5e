import { savedAnswer, sendTexts, withValue } from '../lib/answer';

$(() => {
  const view = $('.typeview-3');
  const cells = view.find('.numbrook-answer');
  const swatches = view.find('.numbrook-select');

  const paint = (cell: JQuery, swatch: JQuery) =>
    cell
      .css('background-color', swatch.css('background-color'))
      .attr('value', swatch.attr('value') ?? '');

  savedAnswer(view).forEach((value, position) => {
    const swatch = withValue(swatches, value).first();
    if (swatch.length > 0) paint(cells.eq(position), swatch);
  });

  let chosen: JQuery | undefined;
  swatches.on('click', function () {
    chosen = $(this);
  });
  cells.on('click', function () {
    if (!chosen) return;
    paint($(this), chosen);
    sendTexts(cells.toArray().map(cell => cell.getAttribute('value')));
  });
});
