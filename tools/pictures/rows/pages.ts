/*
 * Builds the small set of pictures that question pages use, nearly all under names ending in .svg.
 * That ending matters: render.ts writes such a picture once as vectors, while a name without it,
 * such as icon_brain, is drawn as PNGs in three densities.
 */
import { colors, emoji, line, place, square, svg } from '../draw.ts';

const { azure, white, red } = colors;
const ink = '#6D5BD0';

/** What question pages name themselves: SVG, since pages draw them at any size. */
export const pageTemplates = {
  'icon-speaker.svg': square(48, line('speaker-simple-none-fill', ink)),
  'icon-wave.svg': svg(
    32,
    48,
    `<g fill="none" stroke="${ink}" stroke-width="4.500" stroke-linecap="round"><path d="M6 16c5 5 5 11 0 16"/><path d="M15 9c10 9 10 21 0 30"/></g>`,
  ),
  'icon-snail.svg': square(48, emoji('snail')),
  'icon-micro.svg': square(100, line('microphone-fill', ink)),
  'icon-ear.svg': roundEar(ink),
  'icon-ear-listening.svg': roundEar(red),
  'icon-backspace.svg': svg(44, 33, place(line('backspace-bold', azure), 2, -4, 40)),
  'icon-spine-book.svg': svg(
    38,
    40,
    `<path d="M6 12c-5 0-5 16 0 16h20M6 12h20" fill="none" stroke="#9AA7C7" stroke-width="3.500" stroke-linecap="round"/><circle cx="28" cy="12" r="4.500" fill="#DCE3F3"/><circle cx="28" cy="28" r="4.500" fill="#DCE3F3"/>`,
  ),
  // Ticks and crosses on a teacher's marked pages
  'mark-right.svg': square(32, line('check-bold', red)),
  'mark-wrong.svg': square(32, line('x-bold', red)),
  icon_brain: square(20, emoji('brain')),
};

function roundEar(fill: string) {
  // The ear is centred on the disc, as 11 + 26 / 2 = 24. Both states share this geometry and
  // differ only in the fill, so swapping them moves nothing.
  return svg(
    48,
    48,
    `<circle cx="24" cy="24" r="24" fill="${fill}"/>${place(line('ear-fill', white), 11, 11, 26)}`,
  );
}
