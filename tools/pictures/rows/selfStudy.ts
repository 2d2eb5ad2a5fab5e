import { badge, colors, emoji, group, line, place, scene, square, svg, words } from '../draw.ts';
import * as mark from '../marks.ts';
import { desk, pupil } from '../people.ts';

const { green, orange, white, azure, blue, pale, flame } = colors;

const shelf = (cloud: string, large: string, small: string) =>
  scene(100, 90, cloud, [
    [emoji(large), 40, 24, 104],
    [emoji(small), 122, 98, 62],
  ]);

/** A book cover in a series' colour, with room for its name and, below, for its round sign. */
const cover = (fill: string, spine: string) =>
  svg(
    177,
    237,
    `<rect x="4" y="4" width="169" height="229" rx="14" fill="${spine}"/><rect x="16" y="4" width="157" height="229" rx="12" fill="${fill}"/>
    <circle cx="150" cy="222" r="70" fill="#fff" fill-opacity=".14"/><circle cx="30" cy="90" r="34" fill="#fff" fill-opacity=".1"/>
    <rect x="30" y="214" width="128" height="5" rx="2.500" fill="#fff" fill-opacity=".55"/>`,
  );

/** A textbook series' own sign here: an open book on its colour. */
const series = (fill: string, name: string) => badge(70, fill, name);

const still = (from: string, to: string, thing: string) =>
  svg(
    140,
    74,
    `<linearGradient id="v" x2="1" y2="1"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient>
    <rect width="140" height="74" fill="url(#v)"/><circle cx="118" cy="8" r="36" fill="#fff" fill-opacity=".14"/>${place(emoji(thing), 10, 8, 40)}`,
  );

export const selfLearning = {
  icon_shelf1: shelf('#DCE9FF', 'memo', 'light-bulb'),
  icon_shelf2: shelf('#FFE9D6', 'laptop', 'play-button'),
  icon_shelf3: shelf('#DDF5E6', 'clipboard', 'check-mark-button'),
  icon_shelf4: shelf('#FFF3CF', 'stopwatch', 'trophy'),
  icon_shelf5: shelf('#F2E4FF', 'alembic', 'microscope'),
  icon_shelf6: shelf('#FFE1E4', 'bookmark-tabs', 'star'),
  icon_shelf7: shelf('#DDF6F3', 'open-book', 'pencil'),
  button_status: square(16, line('arrow-right-bold', white)),

  // Textbook series: own signs, since no publisher's belongs here
  book_1: cover('#E0CE4A', '#B9A72A'),
  book_2: cover('#5BAAEA', '#3C86C2'),
  book_3: cover('#42C9A0', '#2AA07C'),
  book_4: cover('#38519B', '#263B78'),
  bg_book: cover(azure, '#3350B5'),
  KNTT_logo: series('#C9B52E', 'book-open-fill'),
  CTST_logo: series('#3C8FD6', 'sun-horizon-fill'),
  CD_logo: series('#2FAF88', 'paper-plane-tilt-fill'),
  ILSW_logo: series('#38519B', 'globe-hemisphere-east-fill'),
  banner: svg(
    343,
    150,
    `<rect width="343" height="150" rx="20" fill="${azure}"/><circle cx="310" cy="20" r="80" fill="#fff" fill-opacity=".12"/><circle cx="24" cy="140" r="60" fill="#fff" fill-opacity=".1"/>
    ${place(emoji('books'), 24, 74, 70)}${place(pupil('boy', emoji('open-book')), 216, 52, 110, 98)}`,
  ),

  icon_course: badge(48, azure, 'graduation-cap-fill'),
  test_guide: scene(230, 168, pale, [
    [pupil('girl', emoji('memo')), 62, 14, 98],
    [emoji('stopwatch'), 142, 78, 42],
    [emoji('light-bulb'), 28, 52, 36, -10],
  ]),
  Icon_Person_exa2: svg(120, 130, place(pupil('boy', emoji('memo')), 8, 0, 104, 130)),
  video_item1: still('#4A6EE0', '#7FA4FF', 'triangular-ruler'),
  video_item2: still('#1FA08A', '#6FD9C0', 'open-book'),
  video_item3: still('#E8793A', '#FFB98A', 'light-bulb'),
};

export const studyIcons = {
  icon_menu: svg(
    38,
    38,
    `<g stroke="${azure}" stroke-width="3" stroke-linecap="round"><path d="M9 12h20M9 19h13M9 26h20"/></g>`,
  ),
  'chevron-right': square(20, line('caret-right-bold', '#6D7FB3')),
  'button-detail': badge(30, azure, 'arrow-right-bold'),
  icon_subject: square(14, line('book-open-fill', azure)),
  icon_start: square(20, line('play-fill', white)),
  ion_status_0: square(16, line('play-fill', white)),
  ion_status_1: square(16, line('pencil-simple-fill', white)),
  ion_status_2: square(16, line('check-bold', white)),
  icon_type_practice: square(18, line('note-pencil-fill', orange)),
  icon_type_lesson: square(18, line('play-circle-fill', azure)),
  icon_dot_gray: dot('#C4C4C4'),
  icon_dot_green: dot(green),
  arround_icon: square(22, line('caret-circle-right-fill', azure)),
  menu_result: square(30, line('list-bullets-bold', white)),
  close_popup: square(20, line('x-bold', '#333')),
};

function dot(fill: string) {
  return svg(10, 10, `<circle cx="5" cy="5" r="5" fill="${fill}"/>`);
}

export const studyImages = {
  icon_nodata: square(150, scene(200, 200, pale, [[emoji('books'), 54, 54, 92]])),
  no_data: scene(200, 146, pale, [
    [emoji('cloud-with-rain'), 56, 22, 88],
    [emoji('umbrella'), 126, 68, 48, 10],
  ]),
  'image_bgLabora-min': svg(
    375,
    150,
    `<rect width="375" height="150" fill="#5A63D8"/><g fill="#fff" fill-opacity=".13"><circle cx="40" cy="20" r="54"/><circle cx="190" cy="140" r="40"/><circle cx="350" cy="10" r="70"/></g>`,
  ),
  images_heaItemLabora: svg(
    150,
    120,
    group([
      [emoji('microscope'), 8, 8, 92],
      [emoji('alembic'), 82, 52, 62],
    ]),
  ),
  submit_celebration: svg(
    188,
    120,
    group([
      [emoji('party-popper'), 2, 56, 52],
      [emoji('confetti-ball'), 136, 58, 50],
      [emoji('sparkles'), 22, 6, 34],
      [emoji('glowing-star'), 134, 8, 30],
    ]),
  ),
  promo_spark: square(40, emoji('glowing-star')),
  promo_books: svg(
    84,
    28,
    `${place(mark.leaves(), 0, 2, 24)}${words('Bứt phá', 55, 19, 13, flame)}`,
  ),

  // Marks and pictures of the first screens
  logo_header: wordmark(94, 25, azure, azure),
  logo_white: wordmark(122, 32, white, white),
  sign_in: scene(200, 146, '#4A62A8', [
    [pupil('girl', emoji('open-book')), 22, 22, 82],
    [pupil('boy', emoji('blue-book')), 98, 22, 82],
    [desk, 6, 122, 190],
  ]),
  sms: scene(180, 132, pale, [
    [emoji('mobile-phone'), 62, 22, 92],
    [emoji('speech-balloon'), 24, 14, 60],
    [emoji('incoming-envelope'), 120, 82, 54],
  ]),
  // The hills end in a curve: below it the screen shows its own ground, light or dark.
  'intro/backdrop': svg(
    560,
    560,
    `<linearGradient id="s" x2="0" y2="1"><stop stop-color="#CFEAF3"/><stop offset="1" stop-color="#F3FAFF"/></linearGradient>
    <clipPath id="h"><path d="M0 0h375v362c-76 14-140 13-206 4-66-8-118-4-169 6Z"/></clipPath>
    <g transform="scale(1.4933)" clip-path="url(#h)"><rect width="375" height="375" fill="url(#s)"/>
    <g fill="#fff"><path d="M24 82a18 18 0 0 1 34-8 14 14 0 0 1 22 12 12 12 0 0 1-4 24H32a14 14 0 0 1-8-28Z"/><path d="M286 54a15 15 0 0 1 28-6 12 12 0 0 1 18 10 10 10 0 0 1-3 20h-36a12 12 0 0 1-7-24Z"/></g>
    <path fill="#BFE6C8" d="M0 318c80-46 150-40 215-14 60 24 112 18 160-12v83H0Z"/><path fill="#9DD8AB" d="M0 340c110-30 240-22 375-6v41H0Z"/></g>`,
  ),
  'intro/slide_1': slide([
    [pupil('boy', emoji('open-book')), 50, 30, 100],
    [emoji('books'), 8, 106, 50],
    [emoji('rocket'), 140, 8, 52],
    [emoji('triangular-ruler'), 10, 26, 42],
    [emoji('pencil'), 152, 118, 34],
    [desk, 4, 153, 192],
  ]),
  'intro/slide_2': slide([
    [emoji('laptop'), 14, 12, 172],
    [pupil('girl'), 66, 41, 70],
    [emoji('speech-balloon'), 140, 0, 46],
  ]),
  'intro/slide_3': slide([
    [pupil('girl', emoji('blue-book')), 50, 30, 100],
    [emoji('red-question-mark'), 14, 40, 36, -14],
    [emoji('crescent-moon'), 152, 62, 36],
    [emoji('light-bulb'), 140, 8, 44, 10],
    [emoji('alarm-clock'), 8, 112, 44],
    [desk, 4, 153, 192],
  ]),
  'intro/slide_4': slide([
    [emoji('clipboard'), 36, 20, 130],
    [emoji('stopwatch'), 118, 96, 72],
    [emoji('trophy'), 2, 6, 56, -10],
  ]),
  'intro/slide_5': slide([
    [pupil('boy', emoji('mobile-phone')), 50, 30, 100],
    [emoji('brain'), 4, 24, 50],
    [emoji('chart-increasing'), 146, 14, 48],
    [emoji('bullseye'), 154, 108, 42],
    [emoji('puzzle-piece'), 6, 108, 42],
    [desk, 4, 153, 192],
  ]),
};

/** A slide's own picture, over the sky that all slides share; large enough for tablets. */
function slide(items: Parameters<typeof group>[0]) {
  return svg(492, 490, `<g transform="scale(2.460)">${group(items)}</g>`);
}

/** The app's leaves and name; on blue, one leaf keeps its orange. */
function wordmark(width: number, height: number, text: string, leaf: string) {
  return svg(
    width,
    height,
    `${place(mark.leaves(leaf, '#F59A32', leaf === white ? blue : white), 0, 0, height * 0.95, height)}${words('Velmora', height * 1.08, height * 0.72, height * 0.64, text, 'start')}`,
  );
}

const thing = (name: string, x: number, y: number, size: number, turn = 0) =>
  place(emoji(name), x, y, size, size, turn);

export const games = {
  screenInto: svg(
    375,
    812,
    `<linearGradient id="g" x2="0" y2="1"><stop stop-color="#6FD3F7"/><stop offset=".6" stop-color="#CDF3E1"/></linearGradient><rect width="375" height="812" fill="url(#g)"/>
    <g fill="#fff" fill-opacity=".8"><ellipse cx="70" cy="120" rx="52" ry="18"/><ellipse cx="310" cy="190" rx="46" ry="15"/></g>
    <path fill="#F7DF9C" d="M0 640c110-46 250-40 375 6v166H0Z"/><path fill="#EFCB73" d="M0 730c120-34 250-28 375 4v78H0Z"/>
    ${thing('palm-tree', 268, 520, 120)}${thing('spiral-shell', 34, 716, 44, 14)}${thing('crab', 292, 728, 46)}`,
  ),
  logo_HeaderGame: svg(
    220,
    70,
    `<g stroke="#7B4A1E" stroke-width="7" stroke-linejoin="round">${words('ĐẢO TRI THỨC', 110, 46, 28, '#7B4A1E')}</g>${words('ĐẢO TRI THỨC', 110, 46, 28, '#FFD15C')}`,
  ),
  item_bg_game_Hunt: svg(
    320,
    220,
    `<rect width="320" height="220" rx="18" fill="#2FA9C9"/><path fill="#F7DF9C" d="M0 160c90-40 210-40 320 0v42a18 18 0 0 1-18 18H18a18 18 0 0 1-18-18Z"/>
    ${thing('palm-tree', 6, 54, 96)}${thing('world-map', 232, 128, 66, -8)}`,
  ),
  'logo-home': svg(
    150,
    100,
    `${thing('pirate-flag', 2, 4, 50, -8)}${thing('gem-stone', 50, 26, 62)}${thing('compass', 104, 40, 44, 8)}`,
  ),
  'button-01': svg(
    190,
    70,
    `<rect x="2" y="8" width="186" height="60" rx="30" fill="#C7611B"/><rect x="2" y="2" width="186" height="59" rx="29.500" fill="#FF9A3D"/><rect x="18" y="8" width="154" height="12" rx="6" fill="#fff" fill-opacity=".35"/>`,
  ),
  text_choi: svg(70, 26, words('CHƠI', 35, 21, 24, white)),
  item_bg_game_Wits: svg(
    320,
    180,
    `<rect width="320" height="180" rx="18" fill="#7A5BD6"/><circle cx="270" cy="30" r="80" fill="#fff" fill-opacity=".12"/>
    ${thing('brain', 196, 44, 96)}${thing('red-question-mark', 158, 22, 40, -12)}${thing('light-bulb', 272, 14, 38, 12)}
    ${words('Đấu trí', 28, 92, 32, white, 'start')}${words('Nhanh tay, nhanh trí', 28, 118, 13, '#E6DCFF', 'start')}`,
  ),
};
