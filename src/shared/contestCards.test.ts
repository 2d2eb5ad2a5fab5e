import { knowledge } from './constants/const';
import { amcGroup, bebrasLevel, contestCards } from './contestCards';
import { tokenWith } from './testing/token';

const LEVELS = ['Mức độ 1', 'Mức độ 2', 'Mức độ 3'];

test.each<[grade: string | undefined, level: number | undefined, names: string[] | undefined]>([
  ['C5', 2, ['Vận dụng', 'Thông tin', 'Cấu trúc', 'Câu đố', 'Thuật toán']],
  ['C4', 1, ['Thông tin', 'Cấu trúc', 'Câu đố', 'Thuật toán']],
  ['C12', 5, LEVELS],
  ['C1', 0, LEVELS],
  [undefined, undefined, undefined],
  ['C13', undefined, undefined],
])('grade %s practises Bebras at level %s', (grade, level, names) => {
  expect(bebrasLevel(grade)).toBe(level);
  const topics = contestCards(level).bebras.data;
  expect(topics?.map(({ name }) => name)).toEqual(names);
  const levelOf = (url: string) =>
    knowledge.flatMap(({ listTest }) => listTest).find(one => one.url === url)?.level;
  expect(topics?.map(({ url }) => levelOf(url))).toEqual(names?.map(() => level));
});

test('a token that says nothing counts as the youngest group', () => {
  expect(['', 'x', tokenWith({ GradeId: 'C11' })].map(amcGroup)).toEqual(['AMC8', 'AMC8', 'AMC12']);
});
