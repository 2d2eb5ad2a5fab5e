/*
 * Pins the wire text of exam events in both directions, fields to frame and the same frame back to
 * a typed value, and that of commands in the encoding direction only.
 */
import { decodeExamEvent, encodeExamCommand, encodeExamEvent } from './examMessages';

test.each([
  ['chonseEventTest', ['3'], 'chonseEventTest---3', '3'],
  // Whoever types the separator loses nothing.
  ['changeText9', ['a---b'], 'changeText9---a---b', 'a---b'],
  ['myfileImage', [], 'myfileImage---', ''],
  ['closeImage', [2], 'closeImage---2', 2],
  ['reviewResult', ['7', '31'], 'reviewResult---7---31', { flashcardId: '7', stepId: '31' }],
  [
    'selectMulti',
    [4, [null, 'true']],
    'selectMulti---4---[null,"true"]',
    { count: 4, answers: [null, 'true'] },
  ],
  ['findWords', [['2', '10']], 'findWords---["2","10"]', ['2', '10']],
] as const)('%s of %j travels as %s', (key, fields, frame, value) => {
  // The rows are readonly tuples, which the encoder's mutable rest parameter would refuse without
  // the cast.
  expect(encodeExamEvent(key, ...(fields as unknown as never[]))).toBe(frame);
  expect(decodeExamEvent(frame)).toEqual({ key, value });
});

test('a command joins a list by commas, and an empty one to an empty text', () => {
  // The encoder's template string turns an array into text as `join(',')` does, so `[]` adds
  // nothing after the separator.
  expect(encodeExamCommand('displayAnswer', [])).toBe('displayAnswer---');
  expect(encodeExamCommand('putImage', ['a.jpg', 'b.jpg'])).toBe('putImage---a.jpg,b.jpg');
});
