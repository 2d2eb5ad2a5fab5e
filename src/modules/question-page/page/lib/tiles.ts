/** Word tiles that travel when they are tapped (templates 65 and 66). */

import type { Texts } from './page';

export type TileConfig = { value: { questions: string[]; cells: number | string } };

export const readConfig = <T>(holder: JQuery): T | undefined => {
  try {
    return JSON.parse(holder.attr('config') ?? '');
  } catch {
    return undefined;
  }
};

export const makeTile = (text: string): JQuery =>
  $('<span class="section-drag">').attr('value', text).text(text);

export const makeTileZone = (questions: string[]): JQuery =>
  $('<div id="button-zone" class="button-zone">').append(questions.map(makeTile));

export const makeSlots = (cells: number | string): JQuery[] =>
  Array.from({ length: Number(cells) || 0 }, () => $('<span class="drop-zone-item">'));

export const isTappable = (tile: JQuery): boolean =>
  !tile.prop('disabled') && !tile.hasClass('button-drag-active');

/**
 * The element stands at its end place already: only its look travels, which old phones can do. On
 * its way it takes no taps, or a double tap would undo itself.
 */
export const travel = (
  tile: JQuery,
  from: Element,
  to: Element,
  duration: number,
  done?: () => void,
): void => {
  const home = (tile[0] as Element).getBoundingClientRect();
  const offset = (place: Element) => {
    const { left, top } = place.getBoundingClientRect();
    return `translate(${left - home.left}px, ${top - home.top}px)`;
  };
  const [start, end] = [offset(from), offset(to)];
  tile.css({ transition: 'none', transform: start, 'z-index': 20, 'pointer-events': 'none' });
  // Read so that the start counts before the end is set.
  tile.height();
  tile.css({ transition: `transform ${duration}ms`, transform: end });
  setTimeout(() => {
    tile.css({ transition: '', transform: '', 'z-index': '', 'pointer-events': '' });
    done?.();
  }, duration);
};

/** In a copy of the question there is nothing to tap: it shows the right answer as it reads. */
export const showTiles = (root: JQuery, answers: Texts): void => {
  const line = $('<div>').css({ display: 'flex', flexWrap: 'wrap', justifyContent: 'center' });
  line.append(answers.map(text => makeTile(text ?? '').prop('disabled', true)));
  root.find('#config').replaceWith(line);
};
