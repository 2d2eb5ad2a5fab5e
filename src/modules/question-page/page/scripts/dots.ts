/*
 * Draws the tapped dots as one line on a canvas laid into their grid. `figure` holds the dots to
 * draw and `answer` the values to send; `begin` refills both at the start and on reset, and a tap
 * adds to them. Taps aren't handled where there is no given dot or no canvas to draw on.
 */
import { whenMoved } from '@/shared/pages/page/lib/layout';
import { whenReady } from '@/shared/pages/page/lib/signals';
import { sendTexts, setChecked } from '../lib/answer';
import { page } from '../lib/page';

const LINE_WIDTH = 4;
const LETTERS = 'ABCDEFGHIJKLMNOPQRSTUVWXYZ';

/** Dots of a grid are joined into a figure, beginning at one or two that are given. */
whenReady(() => {
  const grid = $('.question-container #table-content');
  const dots = grid.find<HTMLInputElement>('.numbrook-answer');
  // A `.begin` dot comes before a `.begin1` dot wherever they stand in the grid, and the first one
  // becomes `start`.
  const given = [...dots.filter('.begin').toArray(), ...dots.filter('.begin1').toArray()];
  const layer = $<HTMLCanvasElement>('<canvas id="CanvasLayer">').prependTo(grid);
  const canvas = layer[0];
  const pen = canvas?.getContext('2d');
  const [start] = given;
  if (!canvas || !pen || !start) return;

  /** In the order of the taps; the figure may cross a dot again. */
  let figure: HTMLInputElement[] = [];
  let answer: string[] = [];

  const draw = () => {
    const { left, top, width, height } = canvas.getBoundingClientRect();
    // Setting the size wipes the canvas and resets the pen, so the pen's width and joins must be
    // set after it, at each drawing.
    Object.assign(canvas, { width, height });
    pen.lineWidth = LINE_WIDTH;
    pen.lineJoin = 'round';
    pen.beginPath();
    for (const dot of figure) {
      const place = dot.getBoundingClientRect();
      pen.lineTo(place.left + place.width / 2 - left, place.top + place.height / 2 - top);
    }
    pen.stroke();
  };

  const name = (dot: Element, letter: string) => {
    const holder = $(dot).parent();
    holder.attr('data-contentafter', letter).children().eq(1).text(letter);
  };

  const begin = () => {
    dots.removeClass('lock2').each((_, dot) => name(dot, ''));
    setChecked(dots, false);
    setChecked($(given).addClass('lock'), true);
    given.forEach((dot, position) => {
      name(dot, LETTERS.charAt(position));
    });
    figure = [...given];
    answer = given.map(({ value }) => value);
    draw();
  };
  begin();
  whenMoved(draw);

  dots.on('click', function (event) {
    // Cancelling the click keeps the box ticked; without it a tap on a given dot would untick it.
    if (page.isLocked || (given.includes(this) && figure[figure.length - 1] === this)) {
      event.preventDefault();
      return;
    }
    setChecked($(this).addClass('lock2'), true);
    // Letters count different dots: after A and B the next new dot is C, even if A was crossed in
    // between. Past Z the name is empty.
    if (!figure.includes(this)) name(this, LETTERS.charAt(new Set(figure).size));
    figure.push(this);
    draw();
    // A crossed dot is drawn but not sent again. Only `start` is, to close the figure: from 1 over
    // 2 and 3 back to 1 gives 1, 2, 3, 1.
    if (answer.includes(this.value) && this !== start) return;
    answer.push(this.value);
    sendTexts(answer);
  });
  $('#reset').on('click', begin);
});
