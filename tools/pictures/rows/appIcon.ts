/*
 * Builds one flat table of drawings as the module loads, by framing line symbols, emoji and brand
 * marks at fixed sizes, with raw SVG paths for a few shapes of their own. Entries do not refer to
 * each other, so their order carries no meaning. The score seals share one function, which keeps
 * their geometry alike and leaves just two colours to choose.
 */
import { badge, colors, emoji, line, scene, square, svg, tile } from '../draw.ts';
import * as mark from '../marks.ts';
import { pupil } from '../people.ts';

const { blue, green, red, orange, flame, violet, sky, grey, white, azure, pale } = colors;

/**
 * In avatar_default the head and shoulders share the middle line x = 15: the shoulders run from 4
 * to 26 and the picture is 30 wide. The head ends at y 19.5 and the shoulders begin at 22, which
 * leaves a gap of 2.5. Keep these sums when changing the size, since the path uses absolute
 * starting points.
 */
export const appIcon = {
  // Sign-in
  icon_gg: square(20, mark.google),
  icon_micro: square(20, mark.microsoft),
  Apple_logo: square(20, mark.apple),
  icon_tphcm: badge(20, azure, 'graduation-cap-fill'),
  icon_lock_changepass: square(20, line('lock-key')),

  // Drawer and settings: drawn in the colour of the text beside them
  info_account: square(22, line('user-circle')),
  setting: square(22, line('gear-six')),
  icon_tabMain_Process: square(22, line('chart-line-up')),
  icon_online: badge(22, green, 'video-camera-fill'),
  icon_terms: square(22, line('question')),
  logout: square(22, line('sign-out')),
  star: square(22, line('star')),
  icon_notifi_bell: square(22, line('bell')),
  icon_message1: square(22, line('chat-circle-dots')),
  icon_youtube_acc: square(22, line('monitor-play')),
  icon_facebook: square(22, line('thumbs-up')),
  icon_sound: square(25, line('speaker-high')),
  icon_right: square(16, line('caret-right-bold')),
  icon_down: square(16, line('caret-down-bold')),
  avatar_default: svg(
    30,
    35,
    `<rect width="30" height="35" rx="9" fill="${pale}"/><circle cx="15" cy="13.5" r="6" fill="${azure}"/>
    <path fill="${azure}" d="M4 33c0-7 5-11 11-11s11 4 11 11c-2 1.300-4 2-6 2H10c-2 0-4-.7-6-2Z"/>`,
  ),
  icon_accuracy: badge(24, flame, 'target-bold'),
  icon_badge_0: square(30, emoji('sports-medal')),

  // Results
  report1: badge(24, flame, 'target-bold'),
  report2: badge(24, sky, 'clock-bold'),
  ic_speed: badge(24, violet, 'lightning-fill'),
  ic_true: badge(24, green, 'check-bold'),
  ic_false: badge(24, red, 'x-bold'),
  totalQuestion: badge(24, '#F5B921', 'list-checks-bold'),
  icon_point: badge(24, flame, 'star-fill'),
  score_10: score('#F2A20C', '#FFD15C'),
  score_9: score('#1E9E55', '#6FD99B'),
  score_5: score('#E87722', '#FFB98A'),
  score_3: score('#D13B49', '#F59AA2'),

  // Bookmarks, rating prompt and reports
  icon_note_active: svg(
    26,
    30,
    `<path d="M4 0h18a4 4 0 0 1 4 4v24.500c0 1.300-1.500 2-2.500 1.100L13 21 2.500 29.600C1.500 30.500 0 29.800 0 28.500V4a4 4 0 0 1 4-4Z" fill="${blue}"/>`,
  ),
  icon_baby_girl: scene(150, 120, pale, [
    [pupil('girl', emoji('open-book')), 62, 20, 96],
    [emoji('bookmark'), 24, 52, 34, -14],
  ]),
  Star_Active: square(30, emoji('star')),
  Star_nonActive: square(30, line('star-fill', '#D5DAE6')),
  icon_warning: square(22, line('warning-fill', orange)),
  icon_close_modal: square(20, line('x-bold', grey)),

  // Classes and lessons
  arrow_left: square(22, line('arrow-left-bold', white)),
  class_default: tile(60, pale, emoji('school')),
  Image_List_Empty_School: scene(200, 146, pale, [
    [emoji('open-file-folder'), 54, 28, 92],
    [emoji('pencil'), 132, 20, 36, 8],
    [emoji('sparkles'), 30, 22, 28],
  ]),
  group2139: tile(44, pale, emoji('memo')),
  icon_video_item: badge(24, flame, 'play-fill'),
};

/** A seal on which the screen writes the score in white. */
function score(fill: string, rim: string) {
  // Painted from back to front: the seal in the rim colour, the disc, then a thin ring on the
  // disc's edge. The ring's stroke is centred on radius 17.5, so it covers 16.75 to 18.25, half on
  // the disc and half on the seal. Only the body of the square is used, because the seal joins an
  // SVG that already has the same 50 by 50 space.
  return svg(
    50,
    50,
    `<g color="${rim}">${square(50, line('seal-fill', rim)).body}</g>
    <circle cx="25" cy="25" r="17.500" fill="${fill}"/>
    <circle cx="25" cy="25" r="17.500" fill="none" stroke="#fff" stroke-opacity=".7" stroke-width="1.500"/>`,
  );
}
