import type { SpeakingAIDetail } from '@/store/ielts-practice/types';
import { marksOf, nextQuestion, partsOf, progressOf } from './rules';

const part = (partIndex: number, ...states: number[]) => ({
  partIndex,
  partTitle: `Part ${partIndex}`,
  questionData: states.map((status, index) => ({
    index,
    indexTitle: index,
    stepId: `${index}`,
    status,
  })),
});

test('parts come by their number, whatever else the detail holds', () => {
  const detail = { part2: part(2), title: 'School', part1: part(1), part3: part(3) };
  expect(partsOf(detail as SpeakingAIDetail).map(({ partIndex }) => partIndex)).toEqual([1, 2, 3]);
});

test.each([
  [[], 'new', undefined],
  [[0, 0], 'new', 1],
  [[5, 0, 0], 'begun', 2],
  [[5, 5], 'done', 0],
])('questions %j: %s', (states, progress, next) => {
  expect(progressOf(part(1, ...states))).toBe(progress);
  // The first two have been answered since, as far as they were open.
  const answered = states.length === 3 ? ['1'] : ['0'];
  expect(nextQuestion(part(1, ...states), answered)?.index).toBe(next);
});

test.each([
  [[60, 70, 81, 90], 75],
  [[0, 50, 61, 0], 56],
  [[0, 0, 0, 0], 0],
])('marks %j make %i', ([pronunciation = 0, fluency = 0, vocab = 0, grammar = 0], total) => {
  expect(marksOf({ pronunciation, fluency, vocab, grammar: { progress: grammar } })).toMatchObject({
    total,
    marks: [{}, {}, {}, { title: 'Grammar', progress: grammar }],
  });
});
