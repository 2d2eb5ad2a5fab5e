/*
 * Builds two tables as the module loads: one of icons for homework, the digital classroom, exams
 * and IELTS, and one of larger illustrations. Small local helpers fix the size and style of a
 * family, so a family changes in one place and its entries give only a symbol or text and a
 * colour. These helpers are const arrows and must stand above the tables that call them. The
 * results are plain drawings, left for render.ts to turn into files.
 */
import { badge, colors, emoji, line, place, scene, square, svg, tile, words } from '../draw.ts';

/**
 * Needed before the helpers run, not just before the tables: file writes its text in white, and
 * emptyBox is drawn at once where it is declared.
 */
const { green, red, orange, flame, white, azure, blue, pale } = colors;

/** A sheet of paper with a folded corner and the kind of file written on it. */
const file = (text: string, fill: string) =>
  svg(
    40,
    40,
    `<path fill="${fill}" d="M9 1h15l10 10v24a4 4 0 0 1-4 4H9a4 4 0 0 1-4-4V5a4 4 0 0 1 4-4Z"/><path fill="#fff" fill-opacity=".45" d="M24 1v7a3 3 0 0 0 3 3h7Z"/>${words(text, 19.5, 29, text.length > 3 ? 9.5 : 11, white)}`,
  );

/** Ways to hand homework in, on tiles 50 wide. */
const way = (name: string, fill: string) => badge(50, fill, name);

/** Headings of the digital classroom. */
const section = (name: string) => square(28, emoji(name));

/** The only picture of an empty list that screens tint. */
const emptyBox = square(40, line('package', '#6D7FB3'));

/**
 * Keys with a slash are quoted, and render.ts treats a slash in a picture's name as a folder,
 * which it creates when needed. In file, the text is set around x 19.5, the middle of a page that
 * runs from 5 to 34. Texts longer than three characters shrink from 11 to 9.5 to fit: PDF gets 11
 * and DOCX gets 9.5. DOC and DOCX share one fill, so the lettering alone tells them apart. Entries
 * made with way are 50 wide and those made with section 28.
 */
export const homework = {
  icon_clock_exam: square(60, emoji('alarm-clock')),
  icon_true: badge(20, green, 'check-bold'),
  icon_false: badge(20, red, 'x-bold'),
  icon_ptl: square(20, line('list-checks-bold', white)),
  icUp: square(16, line('arrow-up-bold', white)),

  'shared-file/icon_sharedfile_record': way('microphone-fill', red),
  'shared-file/icon_sharedfile_video': way('video-camera-fill', '#9B51E0'),
  'shared-file/icon_sharedfile_image': way('image-fill', green),
  'shared-file/icon_sharedfile_link': way('link-bold', azure),
  'shared-file/icon_sharedfile_upload': way('upload-simple-bold', orange),
  'shared-file/icon_sharedfile_draw': way('paint-brush-fill', '#E0569B'),
  'shared-file/icon_sharedfile_ytb': way('monitor-play-fill', flame),
  'shared-file/icon_docx': file('DOCX', '#2F6FDE'),
  'shared-file/icon_doc': file('DOC', '#2F6FDE'),
  'shared-file/icon_xlsx': file('XLSX', '#1E9E55'),
  'shared-file/icon_pdf': file('PDF', '#DB3546'),
  'shared-file/icon_pptx': file('PPTX', '#E8692C'),
  'shared-file/icon_image': file('ẢNH', '#8F5BD9'),
  'shared-file/icon_url': file('LINK', '#1FA3B8'),
  'shared-file/icon_document': square(28, line('file-arrow-up-fill', white)),

  // Digital classroom
  'classroom/section_homework': section('pencil'),
  'classroom/section_document': section('open-file-folder'),
  'classroom/section_mission': section('bullseye'),
  'classroom/section_ielts': section('headphone'),
  'classroom/section_lecture': section('laptop'),
  'classroom/timetable': section('spiral-calendar'),
  'classroom/icon_book': square(24, line('book-open-text-fill', azure)),
  'classroom/icon_clock': square(24, line('clock-fill', orange)),
  'classroom/icon_calendar': square(16, line('calendar-blank-bold', azure)),
  'classroom/icon_arrow': square(16, line('caret-right-bold', white)),
  'classroom/icon_arrow_double': square(16, line('caret-double-right-bold', white)),
  'classroom/icon_empty': emptyBox,
  'classroom/icon_morning': square(20, emoji('sun')),
  'classroom/icon_afternoon': square(20, emoji('sunset')),
  'classroom/icon_evening': square(20, emoji('crescent-moon')),
  'classroom/icon_grade': square(14, line('graduation-cap-fill', azure)),
  'classroom/icon_pupils': square(14, line('users-fill', azure)),
  'classroom/icon_folder': square(60, emoji('file-folder')),
  'classroom/icon_view_folders': square(22, line('folder-simple-fill', '#000')),
  'classroom/icon_view_table': square(22, line('rows-fill', '#000')),
  'classroom/icon_view': square(18, line('eye-bold', white)),
  'classroom/icon_download': square(18, line('download-simple-bold', white)),
  'classroom/icon_again': square(18, line('arrow-clockwise-bold', white)),
  'classroom/icon_virtual_class': badge(28, azure, 'video-camera-fill'),
  'classroom/skill_listening': tile(40, '#E4EAFF', emoji('headphone')),
  'classroom/skill_reading': tile(40, '#DDF6F3', emoji('open-book')),
  'classroom/skill_writing': tile(40, '#FFF0D9', emoji('writing-hand')),
  'classroom/skill_vocabulary': tile(40, '#F2E4FF', emoji('input-latin-letters')),
  'classroom/skill_speaking': tile(40, '#FFE1E4', emoji('speaking-head')),
  'classroom/skill_mock_test': tile(40, '#E0F3E5', emoji('stopwatch')),

  // School exams and the check before one
  icon_activeAndroi: square(24, line('robot-fill', green)),
  icon_activeApple: svg(
    24,
    24,
    `<rect y="4" width="24" height="16" rx="5" fill="${blue}"/>${words('iOS', 12, 16, 11, white)}`,
  ),
  icon_activeWeb: square(24, line('globe-bold', azure)),
  icon_checked: square(24, line('check-circle-fill', green)),
  icon_checked_false: square(24, line('x-circle-fill', red)),
  _warning_icon: square(18, line('warning-fill', orange)),
  icon_rules_warning: square(72, line('warning-fill', '#A9E6FB')),

  // IELTS
  icon_ielts: tile(60, '#E4EAFF', emoji('open-book')),
  icon_practice_new: tile(50, '#E4EAFF', emoji('headphone')),
  icon_exam_new: tile(50, '#FFF0D9', emoji('stopwatch')),
  img_ielts: square(60, emoji('headphone')),
};

/**
 * Each scene lists its items as a drawing, a position, a size and, for some, a tilt. In
 * default_course the pale circle is meant to run off the picture: its right side reaches 140 + 44
 * = 184 on a width of 161, and its top reaches -32. In default_teacher a clip of radius 20 makes a
 * 40 by 40 square round, and the emoji is centred across it, as 4 + 32 + 4 = 40. The clip's id has
 * to be unique inside one SVG, so nesting this drawing beside another that uses the id c would mix
 * up their clips.
 */
export const homeworkImages = {
  end_mock_exam: scene(200, 146, '#FFE9D6', [
    [emoji('hourglass-not-done'), 66, 26, 76, 6],
    [emoji('memo'), 126, 68, 48],
    [emoji('sparkles'), 32, 36, 32],
  ]),
  finishCompetition: scene(200, 200, pale, [
    [emoji('chequered-flag'), 52, 40, 96],
    [emoji('memo'), 124, 104, 56],
    [emoji('glowing-star'), 26, 76, 38],
  ]),
  image_compedition: scene(200, 144, pale, [
    [emoji('mobile-phone'), 62, 24, 76],
    [emoji('check-mark-button'), 118, 62, 48],
    [emoji('antenna-bars'), 26, 48, 38],
  ]),
  empty_or_error: scene(137, 100, pale, [
    [emoji('cloud'), 50, 20, 92],
    [emoji('magnifying-glass-tilted-right'), 120, 66, 50],
  ]),
  default_course: svg(
    161,
    91,
    `<rect width="161" height="91" rx="8" fill="#DCE9FF"/><circle cx="140" cy="12" r="44" fill="#fff" fill-opacity=".5"/>${place(emoji('laptop'), 45, 14, 68, 62)}`,
  ),
  default_teacher: svg(
    40,
    40,
    `<clipPath id="c"><circle cx="20" cy="20" r="20"/></clipPath><g clip-path="url(#c)"><rect width="40" height="40" fill="#FFE9D6"/>${place(emoji('woman-teacher-light'), 4, 6, 32)}</g>`,
  ),
};
