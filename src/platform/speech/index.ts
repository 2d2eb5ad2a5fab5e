import { requireOptionalNativeModule } from 'expo';
import { Linking, Platform } from 'react-native';
import type { Speech } from './types';

type Engine = {
  speak(id: string, text: string, options: { language: string; voice?: string }): Promise<void>;
  stop(): Promise<void>;
  getVoices(): Promise<{ identifier: string; language: string }[]>;
};

// The native half comes with the package expo-speech; a build without it stays silent.
const engine = requireOptionalNativeModule<Engine>('ExpoSpeech');
const INSTALL_ENGINE = 'android.speech.tts.engine.INSTALL_TTS_DATA';

let count = 0;

export const { speak, stopSpeaking }: Speech = {
  speak: async (text, language) => {
    if (!engine) return;
    await engine.stop();
    count += 1;
    if (Platform.OS === 'ios') return engine.speak(`word-${count}`, text, { language });
    // Answered once the engine is ready; without an engine there are none.
    const voices = await engine.getVoices();
    if (voices.length === 0) return Linking.sendIntent(INSTALL_ENGINE);
    // Android takes a language without its country; given both it would read in the phone's own.
    await engine.speak(`word-${count}`, text, {
      language: language.slice(0, 2),
      voice: voices.find(voice => voice.language === language)?.identifier,
    });
  },
  stopSpeaking: () => {
    engine?.stop().catch(() => undefined);
  },
};
