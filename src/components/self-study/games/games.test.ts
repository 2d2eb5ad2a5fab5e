import { mayHunt } from './grades';

test.each([
  ['C5', false],
  ['C6', true],
  ['C12', true],
  ['10', true],
  [undefined, false],
  ['lớp', false],
])('%s: treasure hunt %s', (grade, open) => expect(mayHunt(grade)).toBe(open));
