import { URL_APP } from '@/shared/settings';
import type { PlusCourse, PlusCourseCategory } from '@/store/plus/types';
import { isBirthday } from './BirthdayOverlay';
import { categoryToShow, courseTarget } from './plus/courses';
import { gridTiles, shuffled } from './subjects/gridTiles';

const course = (change: Partial<PlusCourse>) =>
  ({ id: 'k', name: 'Khoá', ...change }) as PlusCourse;

test.each<[change: Partial<PlusCourse>, route: string]>([
  [{ urlCourse: `${URL_APP}ielts`, hashtags: ['AMC'] }, 'Ielts'],
  [{ urlCourse: `${URL_APP}toefl` }, 'Toefl'],
  [{ hashtags: ['Bebras', 'AMC'] }, 'InternalAmc'],
  [{ hashtags: ['AMC10'] }, 'InternalAmc'],
  [{ hashtags: ['Bebras'] }, 'InternalBebrash'],
  [{ hashtags: ['QIB'] }, 'InternationalAmcBebrashCourse'],
  [{ hashtags: ['AMC12', 'amc'] }, 'ListMyLearns'],
  [{}, 'ListMyLearns'],
])('the course %j opens %s', (change, route) => {
  expect(courseTarget(course(change), 'C5')[0]).toBe(route);
});

test('the first preferred category wins, else the first of all', () => {
  const ids = (...list: string[]) => list.map(id => ({ id }) as PlusCourseCategory);
  const [one, other] = ['62a1c006fc6f3d0e85edf52e', '660683786d51c2de5a25bbbb'];
  expect(categoryToShow(ids('x', one, other))?.id).toBe(one);
  expect(categoryToShow(ids('x', 'y'))?.id).toBe('x');
  expect(categoryToShow([])).toBeUndefined();
});

test.each([
  [3, 3, 0],
  [8, 8, 0],
  [9, 7, 2],
  [12, 7, 5],
])('%i subjects make %i tiles and leave %i to the last one', (count, tiles, more) => {
  const subjects = shuffled(Array.from({ length: count }, (_, place) => place));
  const grid = gridTiles(subjects);
  expect([grid.tiles.length, grid.dataMore.length]).toEqual([tiles, more]);
  expect([...grid.tiles, ...grid.dataMore]).toEqual(subjects);
  expect(subjects.toSorted((a, b) => a - b)).toEqual(Array.from(subjects.keys()));
});

test.each([
  ['2011-09-05', true],
  ['2011-09-05T00:00:00', true],
  ['2011-05-09', false],
  ['', false],
  [undefined, false],
])('%s is a birthday on 5 September: %s', (birthday, expected) => {
  expect(isBirthday(birthday, new Date(2026, 8, 5))).toBe(expected);
});
