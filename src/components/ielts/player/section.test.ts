import { answerTo, isAnswered } from './section';

test.each([
  ['typed gaps, each with its own', false, ['', 'word', ''], [false, true, false]],
  ['one of two that may be chosen', true, ['', 'B', '', ''], [true, false]],
  ['both of them', true, ['', '', 'C', 'D'], [true, true]],
  ['a list that was emptied', true, ['', '', '', ''], [false, false]],
])('dots for %s', (_, isInList, texts, dots) => {
  const answer = answerTo('1', texts);
  const shown = dots.map((_dot, indexInGroup) => isAnswered({ indexInGroup, isInList }, answer));
  expect(shown).toEqual(dots);
});
