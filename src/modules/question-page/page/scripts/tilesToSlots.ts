import { whenReady } from '@/shared/pages/page/lib/signals';
import { savedAnswer, sendTexts, withValue } from '../lib/answer';
import {
  isTappable,
  makeSlots,
  makeTileZone,
  readConfig,
  type TileConfig,
  travel,
} from '../lib/tiles';

const TRAVEL_TIME = 200;

whenReady(() => {
  const holder = $('#config');
  const config = readConfig<TileConfig>(holder)?.value;
  if (!config?.questions) return;
  const zone = makeTileZone(config.questions);
  const slots = makeSlots(config.cells);
  const line = $('<div id="drop-line" class="drop-line">').append(slots);
  holder.css('position', 'relative').append(line, zone);

  const layOut = () => {
    // Every slot holds the longest word: none may grow, and push the others, once it is filled.
    const widths = zone
      .children()
      .toArray()
      .map(tile => tile.offsetWidth);
    line.children().css('min-width', Math.max(60, ...widths.map(width => width + 12)));
    const lineHeight = line.outerHeight() ?? 0;
    zone.css('margin-top', lineHeight + 20);
    holder.height(lineHeight + (zone.outerHeight() ?? 0) + 40);
  };
  layOut();
  $(window).on('resize', layOut);

  /** The tile whose copy stands in each slot. */
  const placed: (JQuery | undefined)[] = slots.map(() => undefined);
  const send = () => {
    const tiles = placed.filter(tile => tile !== undefined);
    sendTexts(tiles.map(tile => tile.attr('value') ?? ''));
  };

  const place = (tile: JQuery, slot: number) => {
    const { left, top } = tile.offset() ?? { left: 0, top: 0 };
    const copy = tile
      .clone()
      .attr({ left, top })
      .appendTo(slots[slot] as JQuery);
    placed[slot] = tile.addClass('button-drag-active');
    copy.on('click', () => {
      if (!isTappable(copy)) return;
      copy.prop('disabled', true);
      placed[slot] = undefined;
      travel(copy, copy[0] as Element, tile[0] as Element, TRAVEL_TIME, () => {
        copy.remove();
        tile.removeClass('button-drag-active');
      });
      send();
    });
    return copy;
  };

  for (const text of savedAnswer($('.template-66').first())) {
    const slot = placed.indexOf(undefined);
    const tile = withValue(zone.children().not('.button-drag-active'), text).first();
    if (slot >= 0 && tile.length > 0) place(tile, slot);
  }

  zone.find('.section-drag').on('click', function () {
    const slot = placed.indexOf(undefined);
    if (slot < 0 || !isTappable($(this))) return;
    const copy = place($(this), slot);
    travel(copy, this, copy[0] as Element, TRAVEL_TIME);
    send();
  });
});
