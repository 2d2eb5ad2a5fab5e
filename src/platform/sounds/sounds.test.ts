import * as audio from 'expo-audio';
import { Platform } from 'react-native';
import { openSound, playSound } from '.';
import { endSounds, haltSounds, heardPlaces, heardSounds, slowSounds } from './fakeAudio';

const mockAwake = new Set<string>();
jest.mock('../keep-awake', () => ({
  keepAwake: async (reason: string) => void mockAwake.add(reason),
  letSleep: async (reason: string) => void mockAwake.delete(reason),
}));

test('a sound that was stopped or left is heard no more, and can’t be woken', () => {
  const stop = playSound('effect.mp3');
  const passage = openSound('passage.mp3', () => {});
  passage.play();
  expect(heardSounds()).toEqual(['effect.mp3', 'passage.mp3']);
  stop();
  passage.close();
  passage.play();
  passage.seek(3);
  expect(heardSounds()).toEqual([]);
});

test('a sound’s end is told once, and not after it was stopped', () => {
  const onEnd = jest.fn();
  const stop = playSound('right.mp3', 1, onEnd);
  endSounds();
  stop();
  expect(onEnd).toHaveBeenCalledTimes(1);
  playSound('wrong.mp3', 1, onEnd)();
  endSounds();
  expect(onEnd).toHaveBeenCalledTimes(1);
});

test.each<[string, () => unknown]>([
  ['its end', endSounds],
  ['a pause by the system', haltSounds],
  [
    'the next one’s end',
    () => {
      openSound('next.mp3', () => {}).play();
      endSounds();
    },
  ],
])('the phone stays awake while a sound with a bar plays, until %s', (_, stop) => {
  const sound = openSound('passage.mp3', () => {});
  expect(mockAwake.size).toBe(0);
  for (const end of [stop, sound.pause, sound.close]) {
    sound.play();
    expect(mockAwake.size).toBe(1);
    end();
    expect(mockAwake.size).toBe(0);
  }
});

test('the phone may sleep while a sound plays that nobody wanted, until somebody moves in it', () => {
  const sound = openSound('passage.mp3', () => {});
  sound.play();
  endSounds();
  sound.play(false);
  expect([heardSounds().length, mockAwake.size]).toEqual([1, 0]);
  sound.seek(30);
  expect(mockAwake.size).toBe(1);
  sound.close();
});

test.each<[string, number, number | undefined, number]>([
  ['is told once more where a sound has forgotten it', 0, undefined, 300],
  ['isn’t told where a sound has begun there: all would jump back', 302, undefined, 302],
  ['gives way to a later one', 0, 20, 20],
])('a place that was told before the sound was there %s', (_, begins, later, place) => {
  const load = slowSounds();
  const sound = openSound('passage.mp3', () => {});
  sound.seek(300);
  sound.play();
  load(begins);
  if (later !== undefined) sound.seek(later);
  // It tells once more how it stands.
  haltSounds()();
  expect(Math.round(heardPlaces()[0] ?? 0)).toBe(place);
  sound.close();
});

test.each([
  ['ios', 1],
  // It would put a call on the loudspeaker.
  ['android', 0],
] as const)('%s is told of the mode that a sound needs %i times', (system, times) => {
  jest.replaceProperty(Platform, 'OS', system);
  const tell = jest.spyOn(audio, 'setAudioModeAsync');
  openSound('passage.mp3', () => {}).play();
  expect(tell).toHaveBeenCalledTimes(times);
  jest.restoreAllMocks();
});
