/** The first band whose limit holds the score. */
const bandOf = <Value>(bands: readonly (readonly [limit: number, value: Value])[], score: number) =>
  bands.find(([limit]) => score <= limit)?.[1];

const scoreOf = (score: unknown) => Number(score) || 0;

const FILLS = [
  [5, 5],
  [40, 20],
  [60, 50],
  [70, 70],
  [80, 80],
  [95, 90],
  [100, 100],
] as const;

/** How full the gauge is, in per cent. */
export const getChangePower = (score: unknown): number =>
  scoreOf(score) === 0 ? 0 : (bandOf(FILLS, scoreOf(score)) ?? 0);

/** The darkest marks would be lost on a dark page. */
const EDGE = { borderWidth: 0.5, borderColor: '#ececec' };

/** Colour of the mastery mark. */
export const getMateryStyleByMatery = (masteryScore: unknown) => {
  const score = scoreOf(masteryScore);
  if (score === 0) return { backgroundColor: '#5C99D6' };
  if (score < 30) return { backgroundColor: '#5498D2' };
  if (score < 60) return { backgroundColor: '#1C65A0' };
  return { backgroundColor: score < 80 ? '#1f4c7a' : '#103758', ...EDGE };
};

/** What stands over the square at a position from 1 to 10. A multiple of ten stands over two. */
export const getMateryVisible = (masteryScore: unknown, position: number): string => {
  const score = scoreOf(masteryScore);
  return 10 * (position - 1) <= score && score <= 10 * position ? String(Math.ceil(score)) : '';
};

const SQUARES = [
  [3, '#5C99D6'],
  [6, '#2967A3'],
  [8, '#1F4C7A'],
  [10, '#16385A'],
] as const;

/** Colours of the ten squares, the same in every row. */
export const getColsIconDataPecents = Array.from({ length: 10 }, (_, place) => ({
  position: place + 1,
  color: bandOf(SQUARES, place + 1),
}));

export const twoDecimals = (value: unknown): number =>
  Math.round(100 * scoreOf(value) + Number.EPSILON) / 100;
