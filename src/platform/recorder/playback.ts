import { playSound } from '../sounds';
import type { Recorder } from './types';

/** One player: what is heard ends before the next begins. */
export const createPlayback = (): Pick<Recorder, 'play' | 'stopPlaying'> => {
  let stopSound: (() => void) | undefined;
  const stopPlaying = () => {
    stopSound?.();
    stopSound = undefined;
  };
  return {
    play: (address, onEnd) => {
      stopPlaying();
      stopSound = playSound({ uri: address }, 1, onEnd);
    },
    stopPlaying,
  };
};
