import { colors, emoji, line, place, square, svg } from '../draw.ts';
import * as mark from '../marks.ts';

const { white, orange } = colors;
const resting = '#98A4CC';

const tab = (name: string) => ({
  rest: square(24, line(name, resting)),
  active: square(24, line(`${name}-fill`, white)),
});

const tabs = {
  home: tab('house'),
  study: tab('book-open-text'),
  classroom: tab('chalkboard-teacher'),
  exam: tab('trophy'),
};

/** Bottom tabs, on the blue bar. */
export const iconChanged = {
  Home: tabs.home.rest,
  HomeActive: tabs.home.active,
  TuHoc: tabs.study.rest,
  TuHocActive: tabs.study.active,
  lopHoc: tabs.classroom.rest,
  lopHocActive: tabs.classroom.active,
  exam: tabs.exam.rest,
  examActive: tabs.exam.active,
  velmora: svg(24, 24, place(mark.leaves(resting, resting, '#2B4182'), 2, 2, 20)),
  velmoraActive: svg(24, 24, place(mark.leaves(white, orange, '#2B4182'), 2, 2, 20)),
};

/** Heads of the school screens, on blue and on white. */
export const assertsUpdated = {
  img_kiemtra: square(20, emoji('memo')),
  img_tuluyen: square(20, emoji('open-book')),
  img_exam: svg(49, 45, place(emoji('alarm-clock'), 0, 0, 49, 45)),
  image_homeWork: svg(49, 45, place(emoji('books'), 0, 0, 49, 45)),
  image_mission: square(45, emoji('bullseye')),
};
