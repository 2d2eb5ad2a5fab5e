import { whenReady } from '@/shared/pages/page/lib/signals';
import { savedAnswer, sendTexts, withValue } from '../lib/answer';
import { page } from '../lib/page';
import {
  isTappable,
  makeSlots,
  makeTileZone,
  readConfig,
  showTiles,
  type TileConfig,
  travel,
} from '../lib/tiles';

const TRAVEL_TIME = 350;
const LINE_HEIGHT = 50;

/** The tile that each copy on the answer line belongs to: a sentence may hold a word twice. */
const tiles = new Map<Element, JQuery>();

const copyToEnd = (tile: JQuery, line: JQuery) => {
  const copy = tile.clone().appendTo(line);
  tiles.set(copy[0] as Element, tile.addClass('button-drag-active'));
  return copy;
};

page.fillAnswerTemplate65 = (root, line) => {
  if (Array.isArray(line)) {
    showTiles(root, line);
    return;
  }
  for (const text of savedAnswer(root)) {
    const free = $('#button-zone .section-drag').not('.button-drag-active');
    const tile = withValue(free, text).first();
    if (text && tile.length > 0) copyToEnd(tile, line);
  }
};

whenReady(() => {
  const holder = $('#config');
  const config = readConfig<TileConfig>(holder)?.value;
  if (!config?.questions) return;
  const line = $('<div id="wrap-line" class="wrap-line">');
  const rules = $('<div id="lines" class="lines">');
  const box = $('<div id="box-line" class="box-line">');
  const zone = makeTileZone(config.questions);
  box.append(line, makeSlots(config.cells), rules);
  holder.empty().append(box, '<div id="drop-line"></div>', zone);
  page.fillAnswerTemplate65?.($('.template-65').first(), line);

  // Formulas, fonts and a turned phone change it.
  const layOut = () => {
    const height = zone.height() ?? 0;
    box.height(height);
    const count = Math.ceil(height / LINE_HEIGHT);
    rules.html('<div class="line" style="height:50px"></div>'.repeat(count));
  };
  layOut();
  $(window).on('resize', layOut);

  const send = () => {
    const placed = line.children().toArray();
    sendTexts(placed.map(tile => tile.getAttribute('value')));
  };
  holder.on('click', '.section-drag', function () {
    const tapped = $(this);
    if (!isTappable(tapped)) return;
    const own = tiles.get(this);
    if (own) {
      tapped.remove();
      own.removeClass('button-drag-active');
    } else {
      const copy = copyToEnd(tapped, line);
      travel(copy, this, copy[0] as Element, TRAVEL_TIME);
    }
    // At once: whoever answers right after the last tap must not lose it.
    send();
  });
});
