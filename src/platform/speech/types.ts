export type Speech = {
  /** Reads a text aloud, in place of what is being read. Stays silent where that can't be done. */
  speak(text: string, language: string): Promise<void>;
  stopSpeaking(): void;
};
