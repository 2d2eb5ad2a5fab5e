/*
 * Builds four tables as the module loads, for the practice player's icons, its larger images, its
 * pause and finish pages, and the form that reports a fault. Shared looks such as medals, stars,
 * round buttons and the night ground come from const arrows, which must stand above the tables.
 * Pictures are nested by placing a whole drawing or by taking its body. The key icon_close stands
 * in three of the tables with three different drawings, so the tables cannot be merged by key
 * without losing some.
 */
import { badge, colors, emoji, group, line, place, scene, square, svg, words } from '../draw.ts';
import * as mark from '../marks.ts';
import { fox } from '../people.ts';

const { green, red, orange, flame, violet, grey, white, azure, blue, pale } = colors;
/**
 * Shared by the skip badges of the player and of the pause page, which keeps them alike.
 */
const skip = '#7E96EC';
/**
 * Fills the replay button, not a mark for a correct answer; changing it has no effect on the
 * ticks.
 */
const right = '#43DF94';
/**
 * Fills the exit button in the same way; the crosses take red.
 */
const wrong = '#FF84A2';

/** A face of the youngest pupils' hint banner, on the banner's own colour. */
const face = (name: string) => square(48, emoji(name));

/** The score is written over it. */
const medal = (fill: string, rim: string) =>
  svg(
    56,
    60,
    `<path fill="${colors.azure}" d="m14 34-7 24 11-4 7 6 5-20Z"/><path fill="#3A57BD" d="m42 34 7 24-11-4-7 6-5-20Z"/>
    <circle cx="28" cy="25" r="24" fill="${rim}"/><circle cx="28" cy="25" r="18" fill="${fill}"/>`,
  );

/**
 * Both states come out at the same size, so a screen can swap one for the other without moving its
 * neighbours.
 */
const star = (size: number, lit: boolean) =>
  square(size, lit ? emoji('star') : line('star-fill', '#D9CDE9'));

/**
 * One shape for each colour, which keeps the two sounding speakers the same size as audio_off.
 */
const loud = (color: string) => square(28, line('speaker-high-fill', color));

/** An edition's name with its sign; shown inside a turning ring. */
const logo = (text: string, color: string, sign: string) =>
  svg(
    100,
    100,
    `${place(sign === 'leaves' ? mark.leaves() : line(sign, color), 27, 12, 46)}${words(text, 50, 80, 17, color)}`,
  );

/** Night sky and hills for the youngest. */
const playground = (width: number, height: number) => {
  // x and y are shares of the width and height, but the radius is in plain units. With 375 by 140,
  // the call with 0.9, 0.1 and 70 gives a circle at 337.5, 14 whose radius stays 70.
  const at = (x: number, y: number, r: number) =>
    `<circle cx="${x * width}" cy="${y * height}" r="${r}"/>`;
  // Because radii do not stretch, the circles stay round on a tall ground and only spread further
  // apart. The ground is painted first, then the pale circles and the small yellow dots.
  return svg(
    width,
    height,
    `<rect width="${width}" height="${height}" fill="#B57DC1"/>
    <g fill="#fff" fill-opacity=".16">${at(0.08, 0.2, 46)}${at(0.9, 0.1, 70)}${at(0.62, 0.75, 34)}${at(0.25, 0.9, 58)}</g>
    <g fill="#FFE08A">${at(0.06, 0.3, 3)}${at(0.3, 0.62, 4)}${at(0.7, 0.16, 3)}${at(0.1, 0.55, 3)}</g>`,
  );
};

/** A round button with a picture, under which its label stands. */
const round = (name: string, fill: string, edge: string) =>
  svg(
    55,
    55,
    `<circle cx="27.500" cy="28.500" r="26" fill="${edge}"/><circle cx="27.500" cy="26" r="26" fill="${fill}"/>${place(line(name, white), 14, 12.5, 27)}`,
  );

/**
 * medal lays a disc of radius 18 on a rim of radius 24, so 6 units of the rim colour show all
 * round. The three medals differ only in those two colours.
 */
export const playerIcons = {
  icon_question_true: badge(22, green, 'check-bold'),
  icon_question_false: badge(22, red, 'x-bold'),
  icon_question_skip: badge(22, skip, 'skip-forward-fill'),
  pause_icon: square(24, line('pause-circle-fill', white)),
  'chevron-left': square(22, line('caret-left-bold', '#383838')),
  audio_on: loud(azure),
  audio_on_kids: loud(white),
  audio_off: square(28, line('speaker-slash-fill', '#A9B2CC')),
  icon_close: square(22, line('x-bold', white)),
  'rating-star-on': square(24, emoji('star')),
  icon_medal_alright: medal('#F2A20C', '#FFD15C'),
  icon_medal_medium: medal('#8C9BB5', '#D3DAE6'),
  icon_medal_false: medal('#C77F4A', '#EDBB94'),
  'icon-hint-correct': face('partying-face'),
  icon_hint_incorrect: face('hugging-face'),
  iconSpeak: badge(25, azure, 'speaker-high-fill'),
};

/**
 * For the sign leaves, logo uses the ready mark and the colour reaches only the text; any other
 * sign is taken as a line symbol in that colour. kids/image_backgroud_5 lays hills and a group of
 * emoji over the body of a playground of its own size, 375 by 812. The true or false board gets
 * its thick lower edge from two stacked boxes: the dark one ends at 130 and the light one at 122,
 * so 8 units show. The cream panel keeps 9 units from the light box on each side.
 */
export const playerImages = {
  'corvane-logo': logo('Corvane', '#E34D5C', 'compass-fill'),
  'velmora-logo': logo('Velmora', blue, 'leaves'),
  logo: svg(
    100,
    100,
    `${place(fox(), 22, 6, 56, 62)}${words('Velmora Kids', 50, 86, 14, '#B57DC1')}`,
  ),
  image_success: scene(200, 146, pale, [
    [emoji('party-popper'), 24, 62, 52],
    [badge(80, green, 'check-bold'), 62, 32, 76],
    [emoji('glowing-star'), 142, 34, 36, 12],
  ]),
  'tarv/chevron-left': square(22, line('caret-left-bold', azure)),
  'tarv/modal_finish_tarv': svg(
    375,
    812,
    `<rect width="375" height="812" fill="#4F8DF0"/><path fill="#6AA6F6" d="M0 300c120-60 250 30 375-30v542H0Z"/><path fill="#8CC4FB" d="M0 590c130-50 240 40 375-10v232H0Z"/>
    ${group([
      [emoji('confetti-ball'), 20, 90, 70, -10],
      [emoji('party-popper'), 285, 650, 70],
    ])}`,
  ),
  'kids/image_backgrond_practice': playground(375, 140),
  'kids/image_backgroud_5': svg(
    375,
    812,
    `${playground(375, 812).body}<path fill="#8ED36B" d="M0 690c90-60 190-50 260-10 45 25 85 25 115 10v122H0Z"/><path fill="#6DBB4C" d="M0 752c110-50 240-30 375-4v64H0Z"/>
    ${group([
      [emoji('deciduous-tree'), 18, 610, 96],
      [emoji('house-with-garden'), 268, 604, 88],
    ])}`,
  ),
  'kids/icon_star_progress': square(28, emoji('star')),
  'kids/icon_fox_popup': fox(emoji('red-heart')),
  'kids/icon_star_small_active': star(46, true),
  'kids/icon_star_small_unactive': star(46, false),
  'kids/icon_star_medium_active': star(62, true),
  'kids/icon_star_medium_unactive': star(62, false),
  'kids/icon_star_large_active': star(78, true),
  'kids/icon_star_large_unactive': star(78, false),
  'kids/image_backgroud_true_false': svg(
    280,
    130,
    `<rect y="6" width="280" height="124" rx="26" fill="#D88A3D"/><rect width="280" height="122" rx="26" fill="#FFB45E"/><rect x="9" y="9" width="262" height="104" rx="20" fill="#FFF3DC"/>`,
  ),
  'kids/icon_exit': round('sign-out-bold', wrong, '#D9607E'),
  'kids/icon_replay': round('arrow-counter-clockwise-bold', right, '#27B36F'),
};

/** The pause and finish pages of the practice player. */
export const pauseImages = {
  icon_close: square(22, line('x-bold', grey)),
  end_mock_exam: scene(230, 160, pale, [
    [emoji('hot-beverage'), 62, 24, 80],
    [emoji('books'), 132, 64, 48],
    [emoji('hourglass-not-done'), 26, 50, 36, -8],
  ]),
  icon_try_up: scene(230, 160, '#FFF3CF', [
    [emoji('trophy'), 62, 22, 80],
    [emoji('flexed-biceps'), 128, 64, 50],
    [emoji('fire'), 26, 48, 40],
  ]),
  icon_warning: square(22, line('warning-circle-fill', orange)),
  icon_right: badge(28, '#68C721', 'check-bold'),
  icon_incorrect: badge(28, red, 'x-bold'),
  icon_skip: badge(28, skip, 'skip-forward-fill'),
  icon_percent: badge(28, flame, 'percent-bold'),
  icon_speed: badge(28, violet, 'lightning-fill'),
};

/** The form that reports a fault in a question. */
export const reportImages = {
  icon_close: badge(28, red, 'x-bold'),
  icon_bug: square(24, line('bug-fill', red)),
  icon_add_photo: square(48, line('camera-plus', azure)),
};
