import { openSound, playSound } from '.';
import { endSounds, heardSounds } from './fakeAudio';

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
