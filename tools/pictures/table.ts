import type { Drawing } from './draw.ts';
import { appIcon } from './rows/appIcon.ts';
import { icon } from './rows/icon.ts';
import { images } from './rows/images.ts';
import { assertsUpdated, iconChanged } from './rows/tabs.ts';

const folders: Record<string, Record<string, Drawing>> = {
  appIcon,
  assertsUpdated,
  icon,
  iconChanged,
  images,
};

/** Every picture by its path under src/asserts, without ".png". */
export const pictures: Record<string, Drawing> = Object.fromEntries(
  Object.entries(folders).flatMap(([folder, rows]) =>
    Object.entries(rows).map(([name, drawing]) => [`${folder}/${name}`, drawing]),
  ),
);
