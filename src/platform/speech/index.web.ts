import type { Speech } from './types';

export const { speak, stopSpeaking }: Speech = {
  speak: async (text, language) => {
    const spoken = new SpeechSynthesisUtterance(text);
    spoken.lang = language;
    speechSynthesis.cancel();
    speechSynthesis.speak(spoken);
  },
  stopSpeaking: () => speechSynthesis.cancel(),
};
