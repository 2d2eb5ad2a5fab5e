import {
  decodeCommand,
  decodeEvent,
  encodeCommand,
  encodeEvent,
  postMessageToWebView,
  readJsonField,
  splitFrame,
} from './codec';

test.each([
  ['LockAnswer', true, undefined, 'LockAnswer---true---undefined'],
  ['Dimiss', null, undefined, 'Dimiss---null---undefined'],
  ['K', 'abc', 5, 'K---abc---5'],
  ['StartAudio', { isPlaying: true }, undefined, 'StartAudio---{"isPlaying":true}---undefined'],
])('the app sends %s %j %j as %s', (key, value, extra, frame) => {
  expect(encodeCommand(key, value, extra)).toBe(frame);
});

const TYPED = [
  'a---b',
  '-----',
  '------',
  '{"a":"---"}',
  '\\---',
  'Đáp án\n--- 5 ---',
  '--\\u002d',
];

test.each(TYPED)('a typed answer arrives whole in both directions: %j', text => {
  const answer = { dataOptionText: [text] };
  const event = encodeEvent('SendAnswer', answer);
  expect(decodeEvent(event)).toEqual({ key: 'SendAnswer', value: answer });
  // A reader that cuts at every separator finds the same value.
  expect(JSON.parse(event.split('---')[1] ?? '')).toEqual(answer);
  const command = decodeCommand(encodeCommand('ShowAnswer', answer, 'x'));
  expect([readJsonField(command.value), command.extra]).toEqual([answer, 'x']);
});

test('a negative number is no part of the separator', () => {
  expect(decodeEvent(encodeEvent('K', -5)).value).toBe(-5);
  expect(decodeCommand(encodeCommand('K', -5)).value).toBe('-5');
});

test.each(['Warning---undefined', 'Warning', 'Warning---{broken'])('%s carries no value', frame => {
  expect(decodeEvent(frame)).toEqual({ key: 'Warning', value: undefined });
});

test('families with more fields name their number', () => {
  expect(splitFrame('answer---reading---2---{"value":"a---b"}', 4)).toEqual([
    'answer',
    'reading',
    '2',
    '{"value":"a---b"}',
  ]);
});

test('nothing is sent while there is no web view', () => {
  const postMessage = jest.fn();
  postMessageToWebView({ current: null }, 'Dimiss', null);
  postMessageToWebView({ current: { postMessage } }, 'Dimiss', null);
  expect(postMessage.mock.calls).toEqual([['Dimiss---null---undefined']]);
});
