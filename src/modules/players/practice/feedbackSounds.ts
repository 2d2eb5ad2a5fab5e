import { playSound, preloadSound, type SoundSource } from '@/platform/sounds';

const right: SoundSource[] = [
  require('@/modules/assets/sounds/correct/correct_2.wav'),
  require('@/modules/assets/sounds/correct/correct_8.wav'),
  require('@/modules/assets/sounds/correct/quick1.wav'),
  require('@/modules/assets/sounds/correct/quick2.wav'),
  require('@/modules/assets/sounds/correct/quick3.wav'),
  require('@/modules/assets/sounds/correct/yahoo.wav'),
  require('@/modules/assets/sounds/correct/yippie.wav'),
];
const wrong: SoundSource[] = [
  require('@/modules/assets/sounds/wrong/wrong1.wav'),
  require('@/modules/assets/sounds/wrong/wrong2.wav'),
  require('@/modules/assets/sounds/wrong/wrong3.wav'),
  require('@/modules/assets/sounds/wrong/wrong4.wav'),
  require('@/modules/assets/sounds/wrong/wrong5.wav'),
  require('@/modules/assets/sounds/wrong/wrong6.wav'),
  require('@/modules/assets/sounds/wrong/wrong7.wav'),
];

const VOLUME = 0.3;

/** Releases the sound last played. */
let release: (() => void) | undefined;

export const loadSound = (sound: SoundSource): Promise<void> => preloadSound(sound);

/** Never fails: a sound that can't be loaded is silent. */
export const loadAllSounds = (): Promise<void> =>
  Promise.all([...right, ...wrong].map(loadSound)).then(
    () => {},
    () => {},
  );

export const removeAllSounds = (): void => {
  try {
    release?.();
  } catch {
    // It is gone already.
  }
  release = undefined;
};

/** Praise or comfort after an answer, in place of the last one. */
export const playAudio = async (isAnswer: boolean, isOn: boolean): Promise<void> => {
  removeAllSounds();
  if (!isOn) return;
  const sounds = isAnswer ? right : wrong;
  const sound = sounds[Math.floor(Math.random() * sounds.length)];
  try {
    if (sound !== undefined) release = playSound(sound, VOLUME);
  } catch {
    // The practice goes on without it.
  }
};
