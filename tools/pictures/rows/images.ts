/*
 * Builds the table of illustrations as the module loads: scenes, store badges, subject headers,
 * subject tiles and teacher portraits. It draws on icon.ts for the greeting bubble and the subject
 * headers, and lends medallion to account.ts, so loading runs from icon.ts through this module to
 * account.ts. An import the other way would close a circle and could leave a const unset when a
 * table needs it. Helpers written as const arrows stand above the table; those below it are
 * function declarations, which can be called early.
 */
import { colors, emoji, group, line, place, scene, square, svg, tile, words } from '../draw.ts';
import { pupil } from '../people.ts';
import { hello, subjectHeader } from './icon.ts';

const { orange, sky, white, azure, pale } = colors;

/**
 * Soft grounds shared by the scenes and the portraits. A change to one of them recolours each
 * entry that names it, for example peach in both the expired exam and several teachers. They must
 * be set before the table, which reads them at once.
 */
const peach = '#FFE9D6';
const mint = '#DDF5E6';
const rose = '#FFE1E4';
const cream = '#FFF3CF';

/** A store badge without a store's logo. */
const store = (name: string, symbol: string) =>
  svg(
    92,
    28,
    `<rect width="92" height="28" rx="7" fill="#1E2A4F"/>${place(line(symbol, white), 7, 6, 16)}${words(name, 56, 18.5, 12, white)}`,
  );

/** A contest's medallion: a number for its level, or a sign. */
export const medallion = (size: number, fill: string, text: string) =>
  svg(
    size,
    size,
    `<g transform="scale(${size / 100})">
    <path d="M30 56 20 94l16-5 10 11 8-34Z" fill="${orange}"/><path d="m70 56 10 38-16-5-10 11-8-34Z" fill="#E07F2B"/>
    <circle cx="50" cy="40" r="38" fill="#FFD15C"/><circle cx="50" cy="40" r="30" fill="${fill}"/>
    ${text ? words(text, 50, 52, 34, white) : place(line('math-operations-bold', white), 32, 22, 36)}</g>`,
  );

/**
 * Medallions are drawn on a grid of 100 and scaled: at size 60 the factor is 0.6, so the outer
 * disc of radius 38 comes out at 22.8. The sign used when there is no text is centred on the disc,
 * as 32 + 36 / 2 = 50 and 22 + 36 / 2 = 40. The text 8 in image_mockUI is lettered instead. In the
 * subject headers the first drawing is the large one. hello is a finished drawing, so it is passed
 * without a call, and the same one serves two headers and a tile.
 */
export const images = {
  img_failure: scene(200, 146, rose, [
    [emoji('memo'), 58, 34, 84],
    [emoji('flexed-biceps'), 124, 62, 52],
    [emoji('seedling'), 26, 74, 38],
  ]),
  icon_complate_competition: scene(200, 146, mint, [
    [emoji('trophy'), 56, 26, 88],
    [emoji('party-popper'), 130, 70, 50],
    [emoji('glowing-star'), 24, 46, 38, -12],
  ]),
  image_tastExamUI: medallion(100, azure, ''),
  image_mockUI: medallion(60, azure, '8'),
  img_expired_mock_exam: scene(240, 175, peach, [
    [emoji('spiral-calendar'), 50, 32, 84],
    [emoji('alarm-clock'), 116, 62, 62, 8],
  ]),
  image_branchExam: scene(344, 191, pale, [
    [emoji('clipboard'), 64, 16, 68],
    [emoji('magnifying-glass-tilted-left'), 112, 52, 44],
  ]),
  mock_exam: scene(344, 191, cream, [
    [emoji('laptop'), 50, 16, 78],
    [emoji('stopwatch'), 116, 46, 42],
  ]),
  icon_taskList: square(60, emoji('clipboard')),
  no_dataOnline: scene(200, 146, pale, [
    [emoji('laptop'), 46, 32, 96],
    [emoji('zzz'), 132, 16, 38],
    [emoji('potted-plant'), 142, 76, 40],
  ]),
  image_appStoreZ: store('App Store', 'bag-simple-fill'),
  image_chPlayZ: store('CH Play', 'play-fill'),
  image_zoomZ: tile(25, '#2D8C6F', line('video-camera-fill', white), 0.64),
  image_babeGirl: group2(110, 110, [[pupil('girl', emoji('mobile-phone')), 26, 6, 150]]),

  // Subject headers and icons
  bg_Toan: subjectHeader([emoji('triangular-ruler'), emoji('abacus')]),
  bg_VatLy: subjectHeader([emoji('light-bulb'), emoji('magnet')]),
  bg_Hoa: subjectHeader([emoji('alembic'), emoji('test-tube')]),
  bg_Sinh: subjectHeader([emoji('dna'), emoji('microscope')]),
  bg_LichSu: subjectHeader([emoji('scroll'), emoji('classical-building')]),
  bg_DiaLi: subjectHeader([emoji('globe-showing-asia-australia'), emoji('compass')]),
  bg_AnhTHPT3: subjectHeader([emoji('open-book'), hello]),
  bg_Anh: subjectHeader([emoji('books'), hello]),
  bg_GDCD: subjectHeader([emoji('balance-scale'), emoji('handshake')]),
  'Mock/math': tile(60, '#E4EAFF', emoji('abacus')),
  'Mock/VatLy': tile(60, '#FFF0D9', emoji('magnet')),
  'Mock/HoaHoc': tile(60, '#FFE1E4', emoji('alembic')),
  'Mock/Sinh': tile(60, '#E0F8E7', emoji('dna')),
  'Mock/NguVan': tile(60, '#F2E4FF', emoji('fountain-pen')),
  'Mock/LichSu': tile(60, '#FFF4D0', emoji('scroll')),
  'Mock/DiaLy': tile(60, '#DBF3FF', emoji('compass')),
  'Mock/english': tile(60, '#DDF6F3', hello),
  'Mock/GDCD': tile(60, '#E0F3E5', emoji('balance-scale')),
  'Mock/TinHoc': tile(60, '#DFF5E8', emoji('laptop')),

  // Lecturers of the video lessons
  'teachers/teacher_1': portrait('woman-teacher-light', peach),
  'teachers/teacher_2': portrait('man-teacher-light', pale),
  'teachers/teacher_3': portrait('woman-office-worker-light', mint),
  'teachers/teacher_4': portrait('man-office-worker-light', cream),

  // Teachers of the live classes
  'teachers/online_1': portrait('woman-teacher-medium-light', pale, 80),
  'teachers/online_2': portrait('man-scientist-light', mint, 80),
  'teachers/online_3': portrait('woman-red-hair-light', cream, 80),
  'teachers/online_4': portrait('man-teacher-medium-light', peach, 80),
  'teachers/online_5': portrait('woman-artist-light', pale, 80),
  'teachers/online_6': portrait('man-curly-hair-medium-light', mint, 80),
  'teachers/online_7': portrait('woman-curly-hair-medium-light', peach, 80),
  'teachers/online_8': portrait('man-technologist-light', pale, 80),
  'teachers/online_9': portrait('woman-scientist-medium-light', cream, 80),

  'self-learning/header_image_list_homework_modal': scene(230, 168, pale, [
    [pupil('boy', emoji('open-book')), 62, 14, 98],
    [emoji('books'), 142, 84, 46],
    [emoji('pencil'), 24, 70, 40],
  ]),
  'self-learning/image_competition': scene(230, 168, peach, [
    [emoji('stopwatch'), 56, 20, 88],
    [emoji('memo'), 124, 68, 56],
    [emoji('chequered-flag'), 22, 60, 44, -8],
  ]),
  'self-learning/icon_hatblue': square(40, line('graduation-cap-fill', azure)),
  'self-learning/icon_time_bookmark': square(120, emoji('alarm-clock')),

  'velmora-plus/image_cupExamUI': scene(200, 146, white, [
    [emoji('trophy'), 52, 16, 96],
    [emoji('globe-showing-asia-australia'), 132, 74, 48],
    [emoji('glowing-star'), 26, 48, 36, -12],
  ]),
  'velmora-plus/image_headerAMC': scene(180, 120, pale, [
    [medallion(100, azure, '8'), 62, 12, 84],
    [emoji('triangular-ruler'), 132, 70, 44],
  ]),
  'velmora-plus/image_ieltsTaskV3': scene(110, 90, pale, [
    [emoji('open-book'), 42, 44, 96],
    [emoji('headphone'), 104, 20, 66, 10],
  ]),
  'velmora-plus/image_ieltsHeaderV3': group2(150, 110, [
    [emoji('books'), 16, 40, 100],
    [emoji('headphone'), 104, 6, 82, 10],
  ]),
  'velmora-plus/image_headerIelts': group2(170, 125, [
    [pupil('girl', emoji('blue-book')), 66, 4, 112],
    [emoji('headphone'), 8, 58, 62, -12],
  ]),
  'velmora-plus/image_iconTaskDetail': tile(44, pale, emoji('memo')),
  'velmora-plus/icon_timeIeltsV3': square(14, line('clock-bold', sky)),
  'velmora-plus/icon_questionIeltsV3': square(14, line('question-bold', sky)),
};

/** Items without a cloud, for coloured grounds; in a space 200 wide. */
function group2(width: number, height: number, items: Parameters<typeof group>[0]) {
  // Positions and sizes of the items stay in a space 200 wide whatever the final width is. At
  // width 110 the factor is 0.55, so the pupil placed at x 26 with size 150 lands at 14.3 and
  // measures 82.5. Height does not affect the scale; it only sets how much of that space shows. At
  // 110 by 110 the visible part is 200 units high.
  return svg(width, height, `<g transform="scale(${width / 200})">${group(items)}</g>`);
}

/**
 * Everything inside is laid out on a grid of 60 and scaled to the size asked for, so 80 gives a
 * factor of 4/3. The clip belongs to the scaled group and grows with it: its radius of 30 becomes
 * 40 and still touches all four edges. The emoji is centred across, as 5 + 50 + 5 = 60, and sits a
 * little low, from y 8 to 58. The id c is the same in each portrait, so two of them nested in one
 * SVG would clash.
 */
function portrait(name: string, ground: string, size = 60) {
  return svg(
    size,
    size,
    `<clipPath id="c"><circle cx="30" cy="30" r="30"/></clipPath><g transform="scale(${size / 60})" clip-path="url(#c)"><rect width="60" height="60" fill="${ground}"/>${place(emoji(name), 5, 8, 50)}</g>`,
  );
}
