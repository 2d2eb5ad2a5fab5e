/*
 * Builds the general icon table as the module loads and also exports two pieces that images.ts
 * reuses: the greeting bubble and the function for subject headers. The table calls that function
 * although it stands further down, which works because function declarations are hoisted. The
 * bubble is a const and is not ready until the table has been built, so an entry in the table
 * could not use it. This module must not import images.ts, since that would close a circle.
 */
import {
  badge,
  colors,
  type Drawing,
  emoji,
  group,
  line,
  place,
  square,
  svg,
  tile,
  words,
} from '../draw.ts';
import * as mark from '../marks.ts';

const { green, red, flame, violet, sky, grey, white, azure, pale } = colors;

/**
 * Symbols set inside a shape are centred by hand. In icon_close_circle the cross starts at 9 and
 * is 12 wide, so 9 + 12 + 9 = 30; in icon_app the leaves give 15 + 50 + 15 = 80. Change a frame
 * and its offsets together. The circle of icon_close_circle has radius 14 rather than 15, so its
 * outline is not cut at the edge. In code_typing the dots stand 8 apart, at 11, 19 and 27, and the
 * stroke after them at 36 looks like a text cursor.
 */
export const icon = {
  icon_check_update: square(22, line('arrows-clockwise')),
  icon_updated: badge(56, '#55B619', 'check-bold'),
  game_Wits: square(22, line('squares-four')),
  clarity_help_outline_badged: square(24, line('question')),
  icon_warning_remove: square(48, line('warning-fill', red)),
  icon_right_arrow: square(8, line('arrow-right-bold', grey)),

  // Home header and pop-ups
  qrcode_scan: square(22, line('qr-code-bold', azure)),
  code_typing: svg(
    47,
    24,
    `<rect x="1" y="1" width="45" height="22" rx="7" fill="none" stroke="${azure}" stroke-width="2"/>
    <g fill="${azure}"><circle cx="11" cy="12" r="2.400"/><circle cx="19" cy="12" r="2.400"/><circle cx="27" cy="12" r="2.400"/></g>
    <path d="M36 7v10" stroke="${flame}" stroke-width="2.400" stroke-linecap="round"/>`,
  ),
  icon_close_circle: svg(
    30,
    30,
    `<circle cx="15" cy="15" r="14" fill="#fff" stroke="${pale}"/>${place(line('x-bold', red), 9, 9, 12)}`,
  ),
  warning_icon: square(36, line('warning-fill', red)),

  // Results
  icon_number_of_pause: badge(24, azure, 'pause-fill'),
  icon_number_of_rep: badge(24, '#4FA06A', 'pencil-simple-fill'),
  icon_number_of_skip: badge(24, '#7E96EC', 'skip-forward-fill'),
  icon_time_exa: badge(24, '#E07B5D', 'clock-bold'),
  icon_number_of_notseen: badge(24, '#F0AD4E', 'eye-slash-fill'),
  icon_number_of_edit: badge(24, '#D9534F', 'arrow-counter-clockwise-bold'),

  // Mock exams and the rating prompt
  icon_hourglass: square(14, line('hourglass-medium-fill')),
  icon_app: svg(
    80,
    80,
    `<rect width="80" height="80" rx="20" fill="#fff"/>${place(mark.leaves(), 15, 15, 50)}`,
  ),
  icon_arrowLeftAlt: square(20, line('arrow-left-bold')),

  // Online classes
  icon_idroom: square(18, line('identification-card')),
  clock: square(18, line('clock')),
  icon_empty: square(40, line('folder-open')),
  pass_Room: square(18, line('key')),
  icon_record: square(18, line('record-fill', white)),
  icon_document: square(18, line('file-text-fill', white)),
  icon_Exercise: square(18, line('note-pencil-fill', white)),
  icon_copyZ: square(18, line('copy', azure)),
  icon_arrowRightZ: square(24, line('arrow-right-bold', azure)),
  icon_textOnline1: square(28, line('chats-circle')),
  icon_textOnline2: square(28, line('house-line')),
  icon_textOnline3: square(28, line('globe-hemisphere-east')),
  icon_textOnline4: square(28, line('users-three')),
  icon_textOnline5: square(28, line('chalkboard-teacher')),
  icon_textOnline6: square(28, line('books')),
  icon_statusIeltsV3: square(14, line('flag-fill', sky)),

  // Missions and lessons
  iconDateEnd: square(16, line('calendar-check')),
  gridicons_add: square(22, line('plus-bold', azure)),
  icon_frame_video: badge(28, azure, 'play-fill'),
  Image_defaultSjHeader: svg(
    190,
    140,
    group([
      [emoji('books'), 18, 62, 76],
      [emoji('graduation-cap'), 74, 10, 88, -6],
      [emoji('glowing-star'), 158, 92, 28],
      [emoji('pencil'), 116, 84, 48],
    ]),
  ),
  icon_ComStepToan: subjectHeader([emoji('triangular-ruler'), emoji('abacus')]),
  icon_ComSteplich_su: subjectHeader([emoji('scroll'), emoji('classical-building')]),

  'subjects/math_icon': badge(18, azure, 'math-operations-bold'),
  'subjects/icon_technologi': tile(60, '#DFF3FF', emoji('gear')),
  'subjects/icon_KHTN': tile(60, '#E2F7E8', emoji('test-tube')),
  'subjects/icon_KHXH': tile(60, '#FFF1D6', emoji('globe-showing-asia-australia')),
  icon_mission_new: tile(60, pale, emoji('rocket')),
  ic_skip: badge(24, '#7E96EC', 'skip-forward-fill'),
  icon_percent_completed: badge(24, green, 'percent-bold'),
  report3: badge(24, violet, 'lightning-fill'),
};

/** English greets its pupils. */
export const hello: Drawing = svg(
  60,
  56,
  `<path fill="#fff" stroke="${azure}" stroke-width="3" stroke-linejoin="round" d="M14 4h32a12 12 0 0 1 12 12v14a12 12 0 0 1-12 12H28L15 53V42h-1A12 12 0 0 1 2 30V16A12 12 0 0 1 14 4Z"/>${words('Hello', 30, 29.5, 17, azure)}`,
);

/** What lies over a subject's colour in the head of its screens: large, pale and cut by the edge. */
export function subjectHeader(things: [Drawing, Drawing]) {
  // No ground is painted, so the colour of the screen shows through, and the white circles only
  // lighten it. The two large ones run off the picture on purpose: the right one reaches x 330 +
  // 120 = 450 on a width of 375, the left one starts at 20 - 90 = -70. The first thing is the
  // larger, 96 against 66, and the two lean in opposite directions. The tuple type makes callers
  // pass exactly two drawings, and their order decides which one is large.
  return svg(
    375,
    225,
    `<g fill="#fff"><circle cx="330" cy="26" r="120" fill-opacity=".12"/><circle cx="20" cy="215" r="90" fill-opacity=".12"/>
    <circle cx="120" cy="40" r="10" fill-opacity=".2"/><circle cx="210" cy="190" r="7" fill-opacity=".25"/></g>
    ${group([
      [things[0], 250, 26, 96, 10],
      [things[1], 208, 118, 66, -10],
    ])}`,
  );
}
