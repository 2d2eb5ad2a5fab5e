// The package serves phones and browsers alike.
import { type AudioSource, createAudioPlayer } from 'expo-audio';

export type SoundSource = AudioSource;

/** Plays a sound once. The answer stops it early; what it holds is given back either way. */
export const playSound = (source: SoundSource, volume = 1): (() => void) => {
  const player = createAudioPlayer(source);
  let released = false;
  const release = () => {
    if (released) return;
    released = true;
    player.remove();
  };
  player.addListener('playbackStatusUpdate', status => {
    if (status.didJustFinish) release();
  });
  player.volume = volume;
  player.play();
  return release;
};
