import { playSound, type SoundSource } from '@/platform/sounds';
import { deviceStorage } from '@/shared/storage/deviceStorage';

/** Plays only while the settings screen's sound switch is on. */
export const playFeedbackSound = async (sound: SoundSource): Promise<void> => {
  if ((await deviceStorage.getOnSound()) === 'true') playSound(sound);
};
