/*
 * Builds three tables of finished drawings as the module loads: small symbols, wide grounds and
 * contest pictures. Nothing is rasterised here; a drawing holds a width, a height and an SVG body,
 * which render.ts wraps and turns into files. Bigger pictures reuse smaller ones by taking their
 * body or by listing them as items. medallion comes from images.ts, which must not import this
 * module in turn, or medallion might not exist yet when the contests are built.
 */
import { badge, colors, emoji, group, line, scene, square, svg, tile } from '../draw.ts';
import { medallion } from './images.ts';

const { green, orange, flame, sky, white, azure, blue, pale, grey } = colors;

/** Blue with large pale circles: the ground of headers that carry an avatar or a card. */
const blueGround = (width: number, height: number) =>
  svg(
    width,
    height,
    `<rect width="${width}" height="${height}" fill="${blue}"/><g fill="#fff" fill-opacity=".08"><circle cx="${width * 0.9}" cy="${height * 0.1}" r="${height * 0.55}"/><circle cx="${width * 0.08}" cy="${height * 0.95}" r="${height * 0.45}"/><circle cx="${width * 0.42}" cy="${height * 0.3}" r="${height * 0.08}"/></g>`,
  );

/**
 * badge takes a symbol's name and a fill, while square and tile take a drawing already made. In
 * ic_calendar the paint order matters: sheet, red head, then the two rings, which rise to y 0 over
 * a head that starts at y 3. The rings mirror each other, with 9 units free on the left and 40 -
 * 31 = 9 on the right.
 */
export const accountIcons = {
  Exclude: square(50, line('check-circle-fill', white)),
  class_icon: svg(20, 20, `<rect width="20" height="20" rx="6" fill="${orange}"/>`),
  icon_updatePass: square(22, line('lock-key', azure)),
  icon_detailProfile: square(22, line('identification-card', azure)),
  icon_changeAvatar: badge(30, azure, 'pencil-simple-fill'),
  icon_questionPro: badge(28, '#55B619', 'check-bold'),
  icon_speedPro: badge(28, '#7E96EC', 'lightning-fill'),
  time: badge(28, sky, 'clock-bold'),
  icon_sicuryPro: badge(28, flame, 'target-bold'),
  icon_show_more: square(14, line('caret-double-right-bold', azure)),
  icon_thisRight: square(16, line('caret-right-bold', grey)),
  ic_calendar: svg(
    40,
    40,
    `<rect x="1" y="3" width="38" height="36" rx="7" fill="#fff" stroke="#D5DAE6"/><path fill="#DB3546" d="M8 3h24a7 7 0 0 1 7 7v6H1v-6a7 7 0 0 1 7-7Z"/><g fill="${blue}"><rect x="9" width="3" height="7" rx="1.500"/><rect x="28" width="3" height="7" rx="1.500"/></g>`,
  ),

  // Progress menu
  icon_switchProGre: tile(64, '#E4EAFF', emoji('chart-increasing')),
  icon_progressResult: tile(64, '#DDF5E6', emoji('trophy')),
  icon_progressDiary: tile(64, '#FFF0D9', emoji('notebook-with-decorative-cover')),
  icon_progressChart: tile(64, '#F2E4FF', emoji('bar-chart')),

  // Administrators
  icon_adminSchool: badge(44, azure, 'bank-fill'),
  icon_adminAccount: badge(44, orange, 'users-fill'),
  icon_adminInformation: badge(44, green, 'info-bold'),

  // Online classes
  room_playAgain: badge(30, green, 'play-fill'),
  icon_roomExcercise: badge(30, azure, 'file-text-fill'),
  icon_roomPdf: badge(30, orange, 'note-pencil-fill'),
  icon_clock_history: square(22, line('clock-counter-clockwise-bold', white)),
  icon_book_open: square(24, line('book-open-text', azure)),
  icon_up_down: square(14, line('caret-down-bold', '#305C91')),
};

/**
 * The clip rounds the corners and also cuts the circles: the right one reaches x 292 + 70 = 362 on
 * a ground 318 wide. The room header takes only the body of blueGround, as its own svg call sets
 * the size. Ground radii follow the height, so the largest circle grows from 121 at height 220 to
 * 154 at 280.
 */
export const accountImages = {
  avatar_background: blueGround(375, 220),
  image_background_process: svg(
    318,
    131,
    `<clipPath id="r"><rect width="318" height="131" rx="14"/></clipPath><g clip-path="url(#r)"><rect width="318" height="131" fill="${azure}"/><g fill="#fff" fill-opacity=".14"><circle cx="292" cy="10" r="70"/><circle cx="20" cy="126" r="56"/></g></g>`,
  ),
  image_roomHeader: svg(
    375,
    280,
    `${blueGround(375, 280).body}${group([
      [emoji('books'), 16, 204, 66],
      [emoji('laptop'), 288, 200, 72],
    ])}`,
  ),
};

/** Contests: own medallions, told apart by their level. */
export const contests = {
  logo_amc: medallion(100, '#E8692C', ''),
  Icon_AMC: medallion(60, azure, ''),
  Icon_AMC10: medallion(60, '#1E9E55', '10'),
  Icon_AMC12: medallion(60, '#9B51E0', '12'),
  icon_amc_10: contestHeader('#DDF5E6', '#1E9E55', '10', 'abacus'),
  icon_amc_12: contestHeader('#F2E4FF', '#9B51E0', '12', 'straight-ruler'),
  image_headerPlus: scene(250, 180, pale, [
    [emoji('graduation-cap'), 54, 20, 92, -6],
    [emoji('books'), 118, 70, 56],
    [emoji('glowing-star'), 26, 56, 36],
  ]),
  teacher_backdrop: svg(
    120,
    140,
    `<circle cx="60" cy="74" r="58" fill="${pale}"/><circle cx="104" cy="26" r="8" fill="${orange}"/><circle cx="12" cy="34" r="5" fill="${sky}"/><circle cx="14" cy="118" r="7" fill="${green}"/>`,
  ),
};

/**
 * A function declaration, so the contests table above can already call it while the module loads;
 * a const arrow here would fail. The medallion is drawn on its native grid of 100 and then placed
 * at 84.
 */
export function contestHeader(cloud: string, fill: string, level: string, thing: string) {
  return scene(180, 120, cloud, [
    [medallion(100, fill, level), 56, 12, 84],
    [emoji(thing), 132, 70, 44],
  ]);
}
