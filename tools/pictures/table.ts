import { colors, type Drawing, line, square } from './draw.ts';
import { accountIcons, accountImages, contests } from './rows/account.ts';
import { appIcon } from './rows/appIcon.ts';
import { homework, homeworkImages } from './rows/homework.ts';
import { icon } from './rows/icon.ts';
import { images } from './rows/images.ts';
import { pageTemplates } from './rows/pages.ts';
import { pauseImages, playerIcons, playerImages, reportImages } from './rows/players.ts';
import { games, selfLearning, studyIcons, studyImages } from './rows/selfStudy.ts';
import { assertsUpdated, iconChanged } from './rows/tabs.ts';

const selectedTab = { Select: square(18, line('flag-pennant-fill', colors.orange)) };

const folders: [folder: string, ...rows: Record<string, Drawing>[]][] = [
  ['asserts/appIcon', appIcon],
  ['asserts/assertsUpdated', assertsUpdated],
  ['asserts/icon', icon, studyIcons, homework, accountIcons],
  ['asserts/iconChanged', iconChanged, selectedTab],
  ['asserts/images', images, studyImages, homeworkImages, accountImages],
  ['asserts/images/games', games],
  ['asserts/images/self-learning', selfLearning],
  ['asserts/images/velmora-plus', contests],
  ['modules/assets/icons', playerIcons],
  ['modules/assets/images', playerImages],
  ['modules/assets/question-template', pageTemplates],
  ['modules/players/report/images', reportImages],
  ['modules/players/practice/modals/images', pauseImages],
];

/** Every picture by its path under src, without ".png"; a name that ends in ".svg" stays SVG. */
export const pictures: Record<string, Drawing> = {};

for (const [folder, ...tables] of folders) {
  for (const [name, drawing] of tables.flatMap(Object.entries<Drawing>)) {
    const path = `${folder}/${name}`;
    if (pictures[path]) throw new Error(`Drawn twice: ${path}`);
    pictures[path] = drawing;
  }
}
