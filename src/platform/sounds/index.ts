// The package serves phones and browsers alike.
import { type AudioSource, createAudioPlayer, preload } from 'expo-audio';

export { type OpenedSound, openSound, SILENT, type SoundState } from './open';
export { onTap } from './session';

export type SoundSource = AudioSource;

/** Makes a sound's first play start at once. Rejects when it can't be loaded. */
export const preloadSound = async (source: SoundSource): Promise<void> => preload(source);

/**
 * Plays a sound once. The answer stops it early; what it holds is given back either way. `onEnd`
 * hears only of a sound that ran to its end.
 */
export const playSound = (source: SoundSource, volume = 1, onEnd?: () => void): (() => void) => {
  const player = createAudioPlayer(source);
  let released = false;
  const release = () => {
    if (released) return;
    released = true;
    player.release();
  };
  player.addListener('playbackStatusUpdate', status => {
    if (!status.didJustFinish || released) return;
    release();
    onEnd?.();
  });
  player.volume = volume;
  player.play();
  return release;
};
